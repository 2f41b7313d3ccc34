// Assumed: all of its keys, which are those of the model named here.
export { default } from './kv5088_qj108_qv637_v1_1m_8k'
