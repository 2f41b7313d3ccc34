// Assumed: all of its keys, which are those of the model named here.
export { default } from './kv5088_qj018_qv038_qv509_qj091_b_uk_1m_8k'
