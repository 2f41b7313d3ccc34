// Assumed: all of its keys, which are those of the model named here.
export { default } from './kv5088_qj026_qj027_qv232_qv369_6701_kv1049e_1m_8k'
