// Assumed: all of its keys, which are those of the model named here.
export { default } from './yc3123_qj003_qv252_3m_1k'
