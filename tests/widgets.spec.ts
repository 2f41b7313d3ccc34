/*
 * Tests single widgets on a built page of their own, without a device. The page offers window.kit,
 * through which a test reaches the store, the drawings and the picture functions, and reads what
 * the widgets reported. Most tests act by mouse or keyboard and compare the reports or the focus;
 * others call the functions inside the page and return plain data. Expected values often follow
 * from the step before, so the order within a test matters.
 */
import { expect, type Page } from '@playwright/test'
import { testOfPage } from './built-page'

const test = testOfPage('widgets')

/**
 * Takes the reports out while returning them, so each call gives those since the last one.
 */
const changes = (page: Page) => page.evaluate(() => window.kit.shown.changes.splice(0))

/** Drags along the rail of a slider, by shares of its length, and says how far the thumb ends from the pointer. */
async function drag(page: Page, name: string, stops: number[], release = true): Promise<number> {
  // Ids repeat within the page and a drawing can have hidden variants, so the search is limited to
  // this slider and to what is visible.
  const slider = page.getByTestId(name)
  const rail = (await slider.locator('[id="#track"]:visible').boundingBox())!
  // The longer side tells which way the slider lies, so the same shares serve both kinds. On a
  // lying rail 200 wide that starts at 100, a share of 0.5 is 200.
  const lies = rail.width > rail.height
  const at = (share: number) =>
    lies
      ? ([rail.x + rail.width * share, rail.y + rail.height / 2] as const)
      : ([rail.x + rail.width / 2, rail.y + rail.height * share] as const)
  await page.mouse.move(...at(stops[0]))
  await page.mouse.down()
  for (const stop of stops.slice(1)) await page.mouse.move(...at(stop))
  const [x, y] = at(stops.at(-1)!)
  // The first callback comes before the next frame is painted, the second one frame later. By then
  // the thumb has been drawn at its new place and can be measured.
  await page.evaluate(() => new Promise(done => requestAnimationFrame(() => requestAnimationFrame(done))))
  const thumb = (await slider.locator('circle:visible').boundingBox())!
  // The pointer goes on at once.
  if (release) await Promise.all([page.mouse.up(), page.mouse.move(...at(stops[0]))])
  // Measures along the rail alone, from the middle of the thumb, in pixels.
  return Math.abs(lies ? thumb.x + thumb.width / 2 - x : thumb.y + thumb.height / 2 - y)
}

for (const width of [1280, 1600]) {
  test(`the thumb stays under the pointer in a window ${width} wide`, async ({ page }) => {
    await page.setViewportSize({ width, height: 900 })
    expect(await drag(page, 'speed', [0.2, 0.5, 0.75])).toBeLessThan(1.5)
    // The speed runs from 0 to 2, so the shares 0.2, 0.5 and 0.75 give 0.4, 1 and 1.5. The flag is
    // false during the drag; on release the last value comes once more with true.
    expect(await changes(page)).toEqual([
      [0.4, false],
      [1, false],
      [1.5, false],
      [1.5, true],
    ])
    expect(await drag(page, 'travel', [0.2, 0.6])).toBeLessThan(1.5)
  })
}

test('a travel may be dragged into the dead zone, but not left there', async ({ page }) => {
  // The last stop lies beyond the rail and is held at its end, 3.3, of which 0.5 is 1.65. The
  // press at 0.95 would be 3.135 but reports 2.8, and the release at 3.3 falls back to 2.8 too.
  await drag(page, 'travel', [0.95, 0.5, 1.3])
  expect(await changes(page)).toEqual([
    [2.8, false],
    [1.65, false],
    [3.3, false],
    [2.8, true],
  ])
})

test('the buttons beside a travel do not move it', async ({ page }) => {
  await page.getByTestId('travel').locator('[id="#button_increase"]:visible').click()
  // One report alone: the press must not also count as a press on the rail beneath.
  expect(await changes(page)).toEqual([['more']])
})

test('a question mark explains its setting to those who point, type or listen', async ({ page }) => {
  // The outer elements come first in the document, so the last match is the innermost one, the row
  // itself.
  const row = page.locator('div', { has: page.getByText('A setting') }).last()
  await expect(row.getByRole('switch')).toHaveAccessibleDescription('What it sets')
  const help = row.getByRole('button')
  await help.hover()
  await expect(page.getByRole('tooltip')).toHaveText('What it sets')
  // The pointer has to leave first, or the tooltip seen after Enter could still be the one from
  // hovering.
  await page.mouse.move(0, 0)
  await expect(page.getByRole('tooltip')).toBeHidden()
  await help.press('Enter')
  await expect(page.getByRole('tooltip')).toHaveText('What it sets')
  await help.press('Tab')
  await expect(page.getByRole('tooltip')).toBeHidden()
})

test('a slider that waits for a key selection asks for one', async ({ page }) => {
  await drag(page, 'locked', [0.2, 0.6])
  expect(await changes(page)).toEqual([])
  // Instead of a value, the drag sets the flag that draws attention to the keyboard.
  expect(await page.evaluate(() => window.kit.appStore.isHighlightKeyboard)).toBe(true)
})

test('a record that is changed in place is drawn again', async ({ page }) => {
  await expect(page.getByText('125 Hz')).toBeVisible()
  await page.evaluate(() => {
    // The record stays the same object, so a redraw that compared references alone would find
    // nothing new and go on showing 125 Hz.
    window.kit.appStore.getCurrentDevice().其他设置.reportRate = 8000
    window.kit.redraw()
  })
  await expect(page.getByText('8000 Hz')).toBeVisible()
})

test('a slider follows the arrow keys', async ({ page }) => {
  const slider = page.getByTestId('speed').getByRole('slider')
  await slider.press('ArrowRight')
  await slider.press('End')
  // One arrow step is 0.01, and End goes to the maximum. Each press is a finished change, so its
  // value comes twice, the second time as final.
  expect(await changes(page)).toEqual([
    [1.01, false],
    [1.01, true],
    [2, false],
    [2, true],
  ])
})

test('a typed key goes to one place', async ({ page }) => {
  // Collects the keys that reach the page itself. Of the letters typed below, "b" and "d" go to
  // the open dialog, so "ac" is left at the end.
  const typed = () => page.evaluate(() => window.kit.shown.typed)
  const opener = page.getByTestId('white').getByRole('button', { name: 'Open a dialog' })
  const dialog = page.getByRole('dialog')
  const field = dialog.getByRole('textbox')
  await expect(opener).toBeVisible()
  await page.keyboard.press('a')
  await opener.click()
  await page.keyboard.press('b')
  await expect(field).toHaveValue('b')
  // While an input method composes, Enter belongs to it and picks a word. It must not confirm the
  // dialog.
  await field.dispatchEvent('keydown', { key: 'Enter', isComposing: true })
  await expect(dialog).toBeVisible()
  await page.keyboard.press('Enter')
  await expect(dialog).toBeHidden()
  await expect(opener).toBeFocused()
  // It was clicked: what is typed next isn't for it.
  await page.keyboard.press('c')
  // Focusing anew without a click makes the button answer keys again, so the next Enter is for it
  // and not for the page.
  await opener.blur()
  await opener.focus()
  await page.keyboard.down('Enter')
  await expect(dialog).toBeVisible()
  // Still held, it doesn't answer what it has opened.
  await page.keyboard.down('Enter')
  await page.keyboard.up('Enter')
  await expect(dialog).toBeVisible()
  await page.keyboard.press('Tab')
  await page.keyboard.press('d')
  await page.keyboard.press('Escape')
  await expect(dialog).toBeHidden()
  expect(await typed()).toBe('ac')
})

test('a key that is held closes no dialog, and opens none anew', async ({ page }) => {
  const white = page.getByTestId('white')
  const opener = white.getByRole('button', { name: 'Ask' })
  const dialog = page.getByRole('dialog')
  // A second down without an up comes as a repeat, so this is one press and four repeats, as from
  // a key that is held.
  const hold = async (key: string) => {
    for (let i = 0; i < 5; i++) await page.keyboard.down(key)
    await page.keyboard.up(key)
  }
  await opener.focus()
  await hold('Enter')
  await expect(dialog).toBeVisible()
  // Both ways to close are tried with a held key. The first event closes the dialog and gives the
  // focus back to the button, where the repeats must not open it again. The last hold opens it for
  // the next round.
  for (const key of ['Enter', 'Escape']) {
    await hold(key)
    await expect(dialog).toBeHidden()
    await expect(opener).toBeFocused()
    await hold('Enter')
    await expect(dialog).toBeVisible()
  }
})

test('a name has twenty characters at most, also when an input method composes it', async ({ page }) => {
  await page.getByTestId('white').getByRole('button', { name: 'Save', exact: true }).click()
  const name = page.getByRole('dialog').getByRole('textbox')
  await name.fill('a'.repeat(21))
  await expect(name).toHaveValue('a'.repeat(20))
  await expect(page.getByText('名称不能超过20个字符')).toBeVisible()
  // Composition cannot be typed with Playwright's keyboard, so it goes through the DevTools
  // protocol.
  const input = await page.context().newCDPSession(page)
  await input.send('Input.imeSetComposition', { text: 'ming', selectionStart: 4, selectionEnd: 4 })
  // While composing, the field may hold 24 characters, as cutting then would disturb the input
  // method. Once the word is settled, the limit of 20 applies again and the new character falls
  // away.
  await expect(name).toHaveValue(`${'a'.repeat(20)}ming`)
  await input.send('Input.insertText', { text: '名' })
  await expect(name).toHaveValue('a'.repeat(20))
  // A space alone counts as no name, although the field is not empty.
  await name.fill(' ')
  await name.press('Enter')
  await expect(page.getByText('名称不能为空')).toBeVisible()
})

test('lists and tabs are used without a mouse', async ({ page }) => {
  const gallery = page.getByTestId('white')
  const opener = gallery.getByRole('button', { name: 'Language' })
  await opener.press('Enter')
  await page.keyboard.press('ArrowDown')
  await page.keyboard.press('ArrowDown')
  await page.keyboard.press('Enter')
  await expect(opener).toBeFocused()
  await expect(opener).toHaveText('Two')
  const tabs = gallery.getByRole('tablist').first().getByRole('tab')
  // From the first tab the arrow wraps round to the last, and the focus selects it at once, unlike
  // in the group of choices below.
  await tabs.first().press('ArrowLeft')
  await expect(tabs.last()).toBeFocused()
  await expect(tabs.last()).toHaveAttribute('aria-selected', 'true')
})

test('choices are one stop of the Tab key, and arrow keys go among them without choosing', async ({ page }) => {
  const white = page.getByTestId('white')
  // A name matches by part, so an empty one finds every button of the group.
  const choice = (name: string) => white.getByRole('group', { name: 'Size' }).getByRole('button', { name })
  await choice('Usual').focus()
  // The arrows follow the layout in rows: ArrowUp leads from Usual to Tiny. At an edge the focus
  // stays, as ArrowRight on Small shows. Each row of the table starts from where the last one
  // ended.
  for (const [key, name] of [
    ['ArrowUp', 'Tiny'],
    ['ArrowRight', 'Small'],
    ['ArrowRight', 'Small'],
    ['ArrowLeft', 'Tiny'],
    ['ArrowDown', 'Usual'],
    ['ArrowRight', 'Usual'],
    ['Home', 'Tiny'],
    ['End', 'Huge'],
  ]) {
    await page.keyboard.press(key)
    await expect(choice(name)).toBeFocused()
  }
  // None of the moves has chosen anything; that takes Space.
  await expect(choice('Usual')).toHaveAttribute('aria-pressed', 'true')
  await page.keyboard.press('Space')
  await expect(choice('Huge')).toHaveAttribute('aria-pressed', 'true')
  await page.keyboard.press('Shift+Tab')
  // The count comes first, because the loop below would also pass if it found no buttons at all.
  await expect(choice('')).toHaveCount(5)
  for (const button of await choice('').all()) await expect(button).not.toBeFocused()
  // Coming back, the focus goes to the choice that is set, not to the first one.
  await page.keyboard.press('Tab')
  await expect(choice('Huge')).toBeFocused()
})

test('a long text shrinks into its button', async ({ page }) => {
  const title = page.getByText('A text far longer')
  // The scroll width exceeds the client width as soon as the text overflows, so this comparison
  // tells whether it fits.
  const [width, room] = await title.evaluate(({ scrollWidth, clientWidth }) => [scrollWidth, clientWidth])
  expect(width).toBeLessThanOrEqual(room)
})

test('a field shows a number of five digits whole', async ({ page }) => {
  const field = page.getByRole('textbox', { name: 'Number', disabled: false }).first()
  await field.fill('65535')
  // The sizes change with the window, so the digits have to fit at each width.
  for (const width of [1280, 1440, 1600]) {
    await page.setViewportSize({ width, height: 720 })
    const [digits, room] = await field.evaluate(({ scrollWidth, clientWidth }) => [scrollWidth, clientWidth])
    expect(digits).toBeLessThanOrEqual(room)
  }
})

test('copies of a drawing keep their own gradients', async ({ page }) => {
  const gradients = await page.evaluate(() =>
    [0, 1].flatMap(() => {
      // Two copies stand in the same document. With equal ids a fill would take the gradient of
      // the first copy, even in the second.
      const { root } = window.kit.templates.quantized_slider(document.body)
      return Array.from(root.querySelectorAll('linearGradient'), ({ id }) => ({
        id,
        users: root.querySelectorAll(`[fill="url(#${id})"]`).length,
      }))
    }),
  )
  // Three gradients in each of two copies make six different ids; shared ones would leave three.
  // Users are counted within their own copy, and each gradient must have exactly one.
  expect(new Set(gradients.map(({ id }) => id)).size).toBe(6)
  expect(gradients.map(({ users }) => users)).toEqual([1, 1, 1, 1, 1, 1])
})

test('a drawing shows one state at a time, and nothing for a state that it lacks', async ({ page }) => {
  const shown = await page.evaluate(() => {
    const slider = window.kit.templates.slider(document.body)
    const visible = () => slider.arr.flatMap(({ root }) => (root!.style.display === 'none' ? [] : root!.id))
    // The states are shown in turn on one slider, so each has to hide the one before. For "press"
    // there is no drawing, and the list must be empty rather than keep the last one.
    return ['drag', 'default', 'press'].map(state => {
      slider.show(() => state as 'drag')
      return visible()
    })
  })
  expect(shown).toEqual([['drag'], ['default'], []])
})

test('a text stays centred where it was drawn, however often it is centred', async ({ page }) => {
  const positions = await page.evaluate(() => {
    const { SvgDomUtils } = window.kit
    const svg = document.body.appendChild(SvgDomUtils.svg_create_element('svg', { width: 300, height: 40 }))
    const text = svg.appendChild(SvgDomUtils.svg_create_element('text', {}))
    const line = text.appendChild(SvgDomUtils.svg_create_element('tspan', { x: 100, y: 20 }))
    line.textContent = 'sample'
    const centre = () => {
      const { x, width } = text.getBBox()
      return x + width / 2
    }
    // Measured before the first centring. Each round is compared with this place and not with the
    // round before, so small shifts that add up would show.
    const drawn = centre()
    return ['1', 'a longer text', 'sample'].map(words => {
      SvgDomUtils.svg_text_middle(text)
      SvgDomUtils.setText(text, words)
      return centre() - drawn
    })
  })
  for (const drift of positions) expect(Math.abs(drift)).toBeLessThan(0.5)
})

test('a picture is fitted into a screen on black, whatever it was drawn on', async ({ page }) => {
  const { width, places, drawn } = await page.evaluate(async () => {
    const { bitmapToImage, base64ToCImageData, getBlackPic } = window.kit.pictures
    const [red, clear] = [
      [255, 0, 0, 255],
      [0, 0, 0, 0],
    ]
    // The upper row of this picture is red and the lower one transparent. Fitted into 8 by 4 it
    // becomes 4 by 4 and stands in the middle, from column (8 - 4) / 2 = 2 to column 5.
    const image = await bitmapToImage({ width: 2, height: 2, data: [red, red, clear, clear].flat() })
    const { width, colours } = await base64ToCImageData(image.src, 8, 4)
    const black = await base64ToCImageData(getBlackPic(8, 4), 8, 4)
    // Keeps the positions that are pure red. Places count on row by row, so 2 to 5 lie in the top
    // row and a number from 8 on would lie below it.
    const lit = Array.from(colours).flatMap((colour, i) => (colour === 0xff0000 ? [i] : []))
    return { width, places: lit, drawn: Array.from(black.colours).some(Boolean) }
  })
  expect({ width, drawn }).toEqual({ width: 8, drawn: false })
  expect(places.slice(0, 4)).toEqual([2, 3, 4, 5])
  expect(Math.max(...places)).toBeLessThan(width)
})

test('a watermark grows with its text, which breaks where it must', async ({ page }) => {
  const heights = await page.evaluate(async () => {
    const { loadImage, makeWatermarkImage } = window.kit.pictures
    // The second text has eighty letters without a space, so it can keep within the width only by
    // breaking inside the word, which makes the image higher.
    const images = await Promise.all(['short', 'long'.repeat(20)].map(text => loadImage(makeWatermarkImage(text))))
    return images.map(({ width, height }) => [width <= 240, height])
  })
  expect(heights[0]).toEqual([true, 80])
  expect(heights[1][0]).toBe(true)
  expect(heights[1][1]).toBeGreaterThan(100)
})

test('a key fills while it is calibrated, and shows the colour that it was painted in', async ({ page }) => {
  const fillOf = (picture: string) => page.getByTestId(picture).locator('[data-key=KeyA] [id="#rect_fill"]')
  await page.evaluate(() => {
    const { appStore, redraw } = window.kit
    const { 磁轴 } = appStore.getCurrentDevice()
    // The record is changed in place, then drawn again. A depth of 150 has to show as a fill 20
    // high.
    Object.assign(磁轴, { 磁轴按键校准事件: 'ing_调用中', 磁轴按键校准数组: [{ code: 'KeyA', 行程值: 150 }] })
    appStore.keyboardState.keys.KeyA.keyColor = 0x00ff00
    redraw()
  })
  await expect(fillOf('calibratedKeys')).toHaveAttribute('height', '20')
  // The leading zeros matter: 0x00ff00 turned straight into hexadecimal is "ff00", which is no
  // valid six-digit colour.
  await expect(fillOf('paintedLights')).toHaveAttribute('fill', '#00ff00')
})

test('a stroke over a keyboard reaches each key on its way, and ends wherever the button is released', async ({
  page,
}) => {
  const key = (code: string) => page.getByTestId('painted').locator(`[data-key=${code}]`)
  await key('KeyQ').hover()
  await page.mouse.down()
  // The pointer jumps here in one step, so the page gets no events from the keys between. They
  // have to be worked out from the line between the two positions.
  await key('KeyT').hover()
  const { x, y } = (await key('KeyT').boundingBox())!
  // Leads past the right edge, so the button is released off the keyboard and the stroke must end
  // all the same.
  await page.mouse.move(x + 600, y + 10)
  await page.mouse.up()
  // The stroke is over, so this key must not appear in it or begin another.
  await key('KeyA').hover()
  expect(await page.evaluate(() => window.kit.shown.strokes)).toEqual([
    'KeyQ KeyW KeyR KeyT KeyY KeyU KeyI KeyO KeyP BracketLeft BracketRight Backslash end',
  ])
  await expect(key('KeyR').locator('[id="#rect_fill"]')).toHaveAttribute('fill', '#ff0000')
})

test('a row of a list offers what else can be done with it than choosing it', async ({ page }) => {
  const white = page.getByTestId('white')
  await white.getByRole('button', { name: 'Language: A long name' }).click()
  // The button within the row must do its own work and not choose the row. Afterwards the list
  // closes, the opener still names the old choice, and it has the focus again.
  await white.getByRole('listitem').filter({ hasText: 'Two' }).getByRole('button', { name: '更多' }).click()
  await white.getByRole('button', { name: 'Keep' }).click()
  await expect(white.getByText('Kept: Two')).toBeVisible()
  await expect(white.getByRole('button', { name: 'Language: A long name' })).toBeFocused()
  await expect(white.getByRole('listitem')).toHaveCount(0)
})

test('a GIF keeps its pictures and their times, with up to 256 colours exactly', async ({ page }) => {
  const read = await page.evaluate(async () => {
    const { encodeGif, decodeGifToCanvas, loadImage } = window.kit.pictures
    const [width, height] = [100, 90]
    // Fills the picture row by row: with a width of 100, position 205 is x 5, y 2.
    const grid = (colourOf: (x: number, y: number) => number) =>
      Uint32Array.from({ length: width * height }, (_, i) => colourOf(i % width, Math.floor(i / width)))
    // The first picture has 9000 colours, one for each pixel, which is more than a GIF palette
    // holds. The second has at most 256 greys and the third a single colour, so both must come
    // back exactly.
    const pictures = [
      grid((x, y) => (x << 17) | (y << 9) | 0x80),
      grid((x, y) => ((x * 7 + y * 13) % 256) * 0x010101),
      grid(() => 0xff0000),
    ]
    // GIF counts time in hundredths of a second. 250 and 100 milliseconds fit, while 4 is too
    // short and comes back as 10 instead of vanishing to zero.
    const frames = pictures.map((pixels, i) => ({ pixels, delay: [250, 4, 100][i] }))
    const answer: { milliseconds: number; count: number; error: number }[] = []
    const sources: string[] = []
    await decodeGifToCanvas(await encodeGif(width, height, frames), (_, source, milliseconds, count) => {
      sources.push(source)
      answer.push({ milliseconds, count, error: 0 })
    })
    for (const [i, source] of sources.entries()) {
      const context = Object.assign(document.createElement('canvas'), { width, height }).getContext('2d')!
      context.drawImage(await loadImage(source), 0, 0)
      const { data } = context.getImageData(0, 0, width, height)
      // Splits each colour into red, green, blue and full opacity, the order in which a canvas
      // gives its data, so the two can be compared place by place.
      const channels = Array.from(pictures[i]).flatMap(colour => [colour >> 16, (colour >> 8) & 255, colour & 255, 255])
      // Keeps the largest difference of any channel, so a single wrong pixel is enough to show.
      answer[i].error = channels.reduce((most, channel, at) => Math.max(most, Math.abs(channel - data[at])), 0)
    }
    return answer
  })
  expect(read.map(({ milliseconds, count }) => [milliseconds, count])).toEqual([
    [250, 3],
    [10, 3],
    [100, 3],
  ])
  expect(read.slice(1).map(({ error }) => error)).toEqual([0, 0])
  expect(read[0].error).toBeLessThan(24)
})

test('no GIF is read that is none, or claims a size beyond all memory', async ({ page }) => {
  const failures = await page.evaluate(() => {
    const head = Array.from('GIF89a', letter => letter.charCodeAt(0))
    // The first file lacks the signature. The second claims 65535 by 65535 pixels, over four
    // billion, and must be refused before room is made for them. The third has a proper size but
    // no picture.
    const files = [
      [1, 2, 3],
      [...head, 255, 255, 255, 255, 0, 0, 0, 0x2c, 0, 0, 0, 0, 1, 0, 1, 0, 0],
      [...head, 1, 0, 1, 0, 0, 0, 0],
    ]
    // Turns both outcomes into words, so one refusal does not end the wait for the others.
    const read = (file: number[]) =>
      window.kit.pictures
        .decodeGifToCanvas(Uint8Array.from(file), () => {})
        .then(
          () => 'read',
          () => 'refused',
        )
    return Promise.all(files.map(read))
  })
  expect(failures).toEqual(['refused', 'refused', 'refused'])
})

test('the time of a frame is typed, or left as it was', async ({ page }) => {
  const gallery = page.getByTestId('white')
  const field = gallery.getByRole('textbox', { name: '帧时间' })
  // Each row starts from the result of the one before. 300 is cut to 255 and "007" is read as 7; a
  // text that is no number, an empty field and Escape all leave the 7.
  for (const [typed, key, milliseconds] of [
    ['0300', 'Enter', 255],
    ['007', 'Enter', 7],
    ['12a', 'Enter', 7],
    ['', 'Enter', 7],
    ['90', 'Escape', 7],
  ] as const) {
    await gallery
      .getByRole('button', { name: /^帧时间/ })
      .first()
      .click()
    await field.fill(typed)
    await field.press(key)
    await expect(gallery.getByRole('button', { name: /^帧时间/ }).first()).toHaveText(`${milliseconds}ms`)
  }
})

test('the arrow keys step on from a number, or from what was typed, which Escape takes back', async ({ page }) => {
  const field = page.getByTestId('white').getByRole('textbox', { name: 'Number', disabled: false })
  await field.fill('7')
  // The first step counts from the typed 7, though it was never confirmed with Enter.
  for (const [key, shown] of [
    ['ArrowUp', '8'],
    ['ArrowUp', '9'],
    ['ArrowDown', '8'],
  ]) {
    await field.press(key)
    await expect(field).toHaveValue(shown)
  }
  await field.fill('3')
  // Escape goes back to 8, where the arrows ended, and the blur after it must not bring the typed
  // 3 in again.
  await field.press('Escape')
  await field.blur()
  await expect(field).toHaveValue('8')
})

test('an enlarged picture follows the wheel, and goes with a click beside it', async ({ page }) => {
  await page.getByTestId('white').getByRole('button', { name: 'Enlarge' }).click()
  const picture = page.getByRole('dialog').locator('img')
  await picture.hover()
  // A turn changes the scale by 0.1: ten lead from 1 to 2. Fifteen more would give 3.5 but stop at
  // 3, and thirty back would reach 0 but stop at 0.8.
  for (const [turns, by, zoom] of [
    [10, -100, 2],
    [15, -100, 3],
    [30, 100, 0.8],
  ]) {
    for (let turn = 0; turn < turns; turn++) await page.mouse.wheel(0, by)
    await expect.poll(() => picture.evaluate(({ style }) => Number(style.scale))).toBeCloseTo(zoom)
  }
  // A click on the picture itself must not close it; the one near the window's corner falls beside
  // it and does.
  await picture.click()
  await expect(picture).toBeVisible()
  await page.mouse.click(5, 5)
  await expect(picture).toBeHidden()
})
