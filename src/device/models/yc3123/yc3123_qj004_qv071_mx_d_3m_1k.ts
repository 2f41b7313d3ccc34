// Assumed: all of its keys, which are those of the model named here.
export { default } from './yc3123_qj004_qv071_mx_b_1m_1k'
