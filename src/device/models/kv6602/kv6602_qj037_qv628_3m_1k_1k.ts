// Assumed: all of its keys, which are those of the model named here.
export { default } from './kv6602_qj017_qv114_3m'
