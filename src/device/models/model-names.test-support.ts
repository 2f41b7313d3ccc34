/** All models, by the names of their files. */
export const modelNames = Object.keys(import.meta.glob('./*/*.ts')).map(path => path.split('/').pop()!.slice(0, -3))
