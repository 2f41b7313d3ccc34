// Assumed: all of its keys, which are those of the model named here.
export { default } from './kv1086_qj053_3m_1k'
