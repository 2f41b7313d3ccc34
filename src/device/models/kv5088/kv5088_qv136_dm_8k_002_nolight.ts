// Assumed: all of its keys, which are those of the model named here.
export { default } from './kv5088_qv136_dm_8k_002'
