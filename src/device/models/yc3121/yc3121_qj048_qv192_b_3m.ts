// Assumed: all of its keys, which are those of the model named here.
export { default } from './yc3121_qj054_qv192_pro_c_3m'
