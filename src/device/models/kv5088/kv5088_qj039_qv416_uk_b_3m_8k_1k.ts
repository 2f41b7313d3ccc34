// Assumed: all of its keys, which are those of the model named here.
export { default } from './kv5088_qj017_qv211_uk_1m_8k'
