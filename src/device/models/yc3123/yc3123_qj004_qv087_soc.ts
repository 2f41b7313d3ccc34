// Assumed: all of its keys, which are those of the model named here.
export { default } from './yc3123_qj004_qv087_soc_uk'
