// Assumed: all of its keys, which are those of the model named here.
export { default } from './kv5088_qj039_qv446_soc'
