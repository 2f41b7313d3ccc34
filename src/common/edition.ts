import { desktopBridge } from './desktop-bridge'

/** True when the page runs inside the desktop shell, false in a plain browser. */
export const isDesktopEdition = desktopBridge !== undefined
