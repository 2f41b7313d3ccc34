// Assumed: all of its keys, which are those of the model named here.
export { default } from './pan1086_qv062_qj025_qv063_3m'
