/*
 * Prints tray menus and message boxes to the console and takes typed numbers as the choices. A
 * typed line goes to the oldest open box, and reaches the tray's entries only while no box waits.
 */
import { createInterface } from 'node:readline'
import type { MenuEntry, MessageBox } from '@/main/toolkit'

const numbered = (names: string[]) => names.map((name, i) => `${i + 1} ${name}`).join('   ')

/** Stands in for what the desktop shows outside of the window: a number and Enter choose a button, or the tray's entry. */
export class DesktopTerminal {
  private entries: MenuEntry[] = []
  private readonly boxes: { buttons: string[]; answer(button: number): void }[] = []

  constructor(input: NodeJS.ReadableStream = process.stdin) {
    // "2" becomes index 1; other text becomes NaN, which matches no button or entry.
    createInterface({ input }).on('line', line => this.choose(Number(line) - 1))
  }

  showMenu(entries: MenuEntry[]): void {
    // Equal labels print nothing, but the entries are still replaced, so their newest callbacks
    // apply.
    const isNew = entries.map(({ label }) => label).join() !== this.entries.map(({ label }) => label).join()
    this.entries = entries
    if (isNew) console.log(`Tray: ${numbered(entries.map(({ label }) => label))}`)
  }

  showMessage({ title, message, detail, buttons }: MessageBox): Promise<number> {
    console.log([`[${title}] ${message}`, ...(detail ? [detail] : []), numbered(buttons)].join('\n'))
    return new Promise(answer => void this.boxes.push({ buttons, answer }))
  }

  private choose(index: number): void {
    const [box] = this.boxes
    if (!box) return this.entries[index]?.choose()
    if (!box.buttons[index]) return
    this.boxes.shift()
    box.answer(index)
  }
}
