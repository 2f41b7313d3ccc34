// Assumed: all of its keys, which are those of the model named here.
export { default } from './kv5088_qj056_qv205_3m_8k'
