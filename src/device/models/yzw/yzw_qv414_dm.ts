// Assumed: all of its keys, which are those of the model named here.
export { default } from './yzw_qv196_qv197_soc'
