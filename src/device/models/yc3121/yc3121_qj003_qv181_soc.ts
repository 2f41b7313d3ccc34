// Assumed: all of its keys, which are those of the model named here.
export { default } from './yc3121_qj003_qv181_uk_3m'
