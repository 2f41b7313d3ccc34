import type { MainWindow } from './main-window'
import type { Toolkit } from './toolkit'

/** A page waits five seconds at most for its edits to reach their devices. */
const PATIENCE = 6000

/** Ends the application, or on macOS its window alone, once the page has sent what its user has set. */
export class Ending {
  /** The system closes the windows next. */
  private isQuitting = false
  private closesOnlyWindow = false
  private giveUp?: NodeJS.Timeout

  constructor(
    private readonly toolkit: Toolkit,
    private readonly window: MainWindow,
  ) {
    toolkit.on('before-quit', () => void (this.isQuitting = true))
    toolkit.on('window-all-closed', () => toolkit.system !== 'mac' && toolkit.quit())
  }

  /** The user wants to leave, and the page has yet to hear of it. */
  begin(): void {
    if (!this.window.isOpen) return this.toolkit.quit()
    this.closesOnlyWindow = false
    this.askPage()
  }

  /** Closing the last window leaves a program of macOS running. */
  closeWindow(): void {
    this.closesOnlyWindow = this.toolkit.system === 'mac' && !this.isQuitting
    this.askPage()
  }

  /** The page is ready to go. */
  finish(): void {
    this.stopWaiting()
    if (this.closesOnlyWindow) this.window.close()
    else this.toolkit.quit()
    this.closesOnlyWindow = false
  }

  /** The page has work that must not be cut off, which its user should see. */
  refuse(): void {
    this.stopWaiting()
    this.isQuitting = false
    this.closesOnlyWindow = false
    this.window.show()
  }

  private askPage(): void {
    // Asking again gives the page no more time.
    this.giveUp ??= setTimeout(() => this.finish(), PATIENCE)
    this.window.send('exit')
  }

  private stopWaiting(): void {
    clearTimeout(this.giveUp)
    this.giveUp = undefined
  }
}
