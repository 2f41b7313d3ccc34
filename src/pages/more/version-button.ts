/** As wide while it looks for a newer version as before, on every card. */
export const versionButton = { w: 182, h: 40 }
