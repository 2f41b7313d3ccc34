// Assumed: all of its keys, which are those of the model named here.
export { default } from './yc3121_qv387_soc'
