// Assumed: all of its keys, which are those of the model named here.
export { default } from './kv5088_qj003_qv217_us_3m_32k'
