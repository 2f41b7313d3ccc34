// Assumed: all of its keys, which are those of the model named here.
export { default } from './kv6609_stellow_qv109_84_3m_8k_8k'
