// Assumed: all of its keys, which are those of the model named here.
export { default } from './yc3123_qj019_qv337_v2_3m_1k'
