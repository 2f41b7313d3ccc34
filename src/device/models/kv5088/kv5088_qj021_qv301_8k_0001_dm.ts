// Assumed: all of its keys, which are those of the model named here.
export { default } from './kv5088_qj003_1m_8k_kv1049es'
