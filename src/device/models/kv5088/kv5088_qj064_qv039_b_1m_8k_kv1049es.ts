// Assumed: all of its keys, which are those of the model named here.
export { default } from './kv5088_qj013_qv039_pro_8k_1k_3m'
