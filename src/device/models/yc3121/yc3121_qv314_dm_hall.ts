// Assumed: all of its keys, which are those of the model named here.
export { default } from './yc3121_qv217_qv314_dm_hall'
