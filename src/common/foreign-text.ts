declare const isForeign: unique symbol

/** A text that no table of texts has to know, such as a device's name or what a server says. */
export type ForeignText = string & { [isForeign]: true }

/** Lets it stand where the application's own texts do. It is shown as it is, unless the language has words for it. */
export const foreign = (text: string) => text as ForeignText
