// Assumed: all of its keys, which are those of the model named here.
export { default } from './yc3123_qj002_qv003_qv004_3m_1k'
