/*
 * Draws a modal dialog that lists the offered devices, and answers the one whose button is
 * clicked, or undefined. Both a choice and a refusal merely close the dialog; its close event
 * alone removes the drawing and settles the promise.
 */
import type { Chooser } from './fake-browser-hid'

const look = `
  dialog { width: 360px; margin: 8px auto auto 8px; padding: 16px; font: 14px sans-serif; color: #202124;
    background: white; border: 1px solid #dadce0; border-radius: 12px; box-shadow: 0 4px 16px rgb(0 0 0 / 40%) }
  dialog::backdrop { background: none }
  h1 { margin: 0 0 12px; font: inherit; font-weight: bold }
  button { padding: 8px 12px; font: inherit; color: inherit; background: #f1f3f4; border: 0; border-radius: 6px }
  button:hover { background: #d2e3fc }
  li button { width: 100%; margin-bottom: 4px; text-align: start }
  ul { min-height: 80px; margin: 0; padding: 0; list-style: none }
`

function buttonOf(text: string, onClick: () => void): HTMLButtonElement {
  const button = document.createElement('button')
  // Set as text, so that markup in a device's name is shown and not interpreted.
  button.textContent = text
  button.onclick = onClick
  return button
}

/** Stands in for the window in which a browser asks its user for a device: above the page, and none of its styles reach it. */
export const drawnChooser: Chooser = offered =>
  new Promise(resolve => {
    const host = document.body.appendChild(document.createElement('div'))
    const dialog = document.createElement('dialog')
    const title = document.createElement('h1')
    const list = document.createElement('ul')
    const style = document.createElement('style')
    title.textContent = `${location.host} wants to connect to a HID device`
    dialog.ariaLabel = 'Browser'
    style.textContent = look
    // Stays undefined unless a device's button is clicked, which is how a cancelled choice is
    // told.
    let chosen: (typeof offered)[number] | undefined
    for (const device of offered) {
      const take = () => {
        chosen = device
        dialog.close()
      }
      // One button stands for all interfaces of a device, under the name of the first.
      // BrowserChoices.offer makes no empty groups, so there is a first.
      list.appendChild(document.createElement('li')).append(buttonOf(device[0].productString || 'Unknown device', take))
    }
    if (!offered.length) list.textContent = 'No compatible devices found.'
    dialog.append(
      title,
      list,
      buttonOf('Cancel', () => dialog.close()),
    )
    // Reached by the Escape key as well, which closes a modal dialog without any of the buttons.
    dialog.onclose = () => {
      host.remove()
      resolve(chosen)
    }
    // The page hears nothing of what is typed into a window of the browser.
    for (const type of ['keydown', 'keyup'] as const) dialog.addEventListener(type, event => event.stopPropagation())
    // The shadow root keeps the page's style rules out, and the rules for plain names such as
    // button in.
    host.attachShadow({ mode: 'open' }).append(style, dialog)
    // Must come after the dialog is in the document: showModal throws for one that is not
    // connected.
    dialog.showModal()
  })
