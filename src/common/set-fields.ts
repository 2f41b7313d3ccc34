/**
 * Changes fields of something that is there already. It does what `Object.assign` does, but takes no field that the thing
 * lacks, and no value that a field can't have. Only fields that are written out are checked, none that stand beside a spread.
 */
export const setFields = <Thing extends object>(thing: Thing, ...changes: Partial<NoInfer<Thing>>[]): Thing =>
  Object.assign(thing, ...changes)
