// Assumed: all of its keys, which are those of the model named here.
export { default } from './kv5088_qj003_qv257_3m_8k_8k'
