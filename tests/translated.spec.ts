import { onEveryPage } from './every-page'
import { expect, plugIn, test } from './fixtures'
import { key, press } from './keys'

/**
 * Does what browsers do that translate a page: they put elements of their own in the place of its texts, also of those that
 * come later. React goes on writing to a text that it has made beside others, though that has left the page, and fails
 * when it is to remove it. Each such write is an error here.
 */
function translate(): void {
  // Remembers the texts that were replaced, without keeping them alive when the page has dropped
  // them.
  const taken = new WeakSet<Node>()
  const take = (text: Text) => {
    // The translator's own elements are left out as well. Otherwise the observer would meet each
    // translation as a new text and wrap it again without end.
    if (!text.data.trim() || !text.parentElement || text.parentElement.closest('head, script, svg, font')) return
    const translation = document.createElement('font')
    // The words are copied into a new text. The page's own node stays as it was, but outside the
    // document, so later writes to it no longer show.
    translation.appendChild(document.createElement('font')).append(text.data)
    text.replaceWith(translation)
    taken.add(text)
  }
  const takeAll = (root: Node) => {
    const walker = document.createTreeWalker(root, NodeFilter.SHOW_TEXT)
    // A tree walker never returns its root, so a text that was itself added has to be put in by
    // hand.
    const texts = root instanceof Text ? [root] : []
    while (walker.nextNode()) texts.push(walker.currentNode as Text)
    // The texts are gathered first, since replacing the node on which the walker stands would cut
    // it off from the rest.
    texts.forEach(take)
  }
  // Runs from before the document is parsed, so the first content arrives here as additions too.
  const observer = new MutationObserver(changes => changes.forEach(({ addedNodes }) => addedNodes.forEach(takeAll)))
  observer.observe(document, { childList: true, subtree: true })

  const value = Object.getOwnPropertyDescriptor(Node.prototype, 'nodeValue')!
  Object.defineProperty(Node.prototype, 'nodeValue', {
    ...value,
    set(this: Node, text: string) {
      // The spread above keeps the original getter, so the old text can be read here. Writing the
      // same text again loses nothing and is not reported.
      if (taken.has(this) && this.nodeValue !== text) reportError(new Error(`"${this.nodeValue}" stays, not "${text}"`))
      // The write still takes place after a report, so the page behaves as it would without this
      // check.
      value.set!.call(this, text)
    },
  })
}

let errors: string[]

test.beforeEach(async ({ page }) => {
  // Emptied for each test, and before the page can load anything.
  errors = []
  page.on('pageerror', ({ message }) => errors.push(message))
  // The function is sent to the page as source, so it can use nothing from outside its own body.
  await page.addInitScript(translate)
})

test.afterEach(() => expect(errors).toEqual([]))

test.use({ edition: 'web-Full', link: 'services', locale: 'en-US' })
test.slow()

const macro = { id: 'one', name: 'Jump', delay: 1, loopTime: 1, type: '循环次数', event: [] }

test('a keyboard shows what changes on a page that the browser translates', async ({ page, ports, community }) => {
  plugIn(ports, 'keyboard-screen')
  // Runs before the page's scripts, so the macro is in storage when the page first looks for it.
  await page.addInitScript(macros => localStorage.setItem('ALL_MACROS', macros), JSON.stringify([macro]))
  await page.addInitScript(session => localStorage.setItem('cloudSession', session), community.session)
  await page.goto('/')
  await press(page, 'Profile 1')
  await press(page, 'Profile 2')
  await expect(page.getByRole('button', { name: 'Profile 2' })).toBeVisible()
  await page.getByRole('tab', { name: 'Remap keys' }).click()
  await key(page, 'KeyW').click()
  await press(page, 'A')
  await page.getByRole('tab', { name: 'Macros' }).click()
  await press(page, 'Jump')
  await press(page, 'Toggle')
  await expect(page.getByText('One press starts it')).toBeVisible()
  await press(page, 'Jump')
  await page.getByRole('tab', { name: 'Magnetic switches' }).click()
  await key(page, 'KeyW').click()
  await expect(page.getByText(/^0\.3.* mm$/)).toBeVisible()
  await onEveryPage(page)
})

test('a menu that was open without a device becomes that of the keyboard', async ({ page, ports }) => {
  await page.goto('/')
  await press(page, 'Program settings')
  // The menu is opened while no device is there and stays open, so its texts have to change in
  // place. That is where a replaced text would show as an error.
  const menu = page.getByRole('navigation')
  await expect(menu.getByRole('button', { name: 'Connect device' })).toBeVisible()
  plugIn(ports, 'keyboard')
  await expect(menu.getByRole('button', { name: 'Keyboard' })).toBeVisible()
})

for (const device of ['mouse-nrf54l', 'receiver-screen'] as const) {
  test(`so does a ${device}`, async ({ page, ports, community: _ }) => {
    plugIn(ports, device)
    await page.goto('/')
    await onEveryPage(page)
  })
}
