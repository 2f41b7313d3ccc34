/** What an edition's CONFIG.json says of the program's name. */
export interface ProgramNames {
  displayName?: string
  productName?: string
  appendV4ToDriverName?: boolean
}

/** The name that users read on the page and in the tray, and under which the program is installed. */
export function programName(names: ProgramNames, unnamed = 'Keyboard'): string {
  const ending = names.appendV4ToDriverName ? ' Driver v4' : ' Driver'
  return names.productName?.trim() || (names.displayName?.trim() || unnamed) + ending
}
