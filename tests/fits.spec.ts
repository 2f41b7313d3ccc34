import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Locator, Page } from '@playwright/test'
import type Axe from 'axe-core'
import { languageNameToCode } from '../src/languages/language-codes'
import { onEveryPage } from './every-page'
import { expect, plugIn, test } from './fixtures'
import { key, press } from './keys'

/**
 * Texts and fields that leave the window, their card or their own box, as a user would see them. What others named as
 * they liked may end in dots, if a tooltip has all of it.
 */
function cutTexts(): string[] {
  const isCut = (element: HTMLElement) => {
    const { left, top, right, bottom, width } = element.getBoundingClientRect()
    const hides = getComputedStyle(element).overflow !== 'visible'
    const isTooWide = element.scrollWidth > element.clientWidth + 1
    // What sticks out of a button is seen, but doesn't belong there; beside buttons it lies under them, or over what follows.
    const isTooHigh = element.matches('header > p') && element.offsetHeight > element.parentElement!.offsetHeight + 1
    const overflows = hides
      ? isTooWide || element.scrollHeight > element.clientHeight + 1
      : isTooHigh || (isTooWide && element.matches('button, header > p'))
    const card = element.closest('dialog, section')?.getBoundingClientRect() ?? {
      right: innerWidth,
      bottom: innerHeight,
    }
    const leaves = left < -1 || top < -1 || right > card.right + 1 || bottom > card.bottom + 1
    const isInTooltip = () => element.title === element.innerText
    return width > 0 && (leaves || (overflows && !isInTooltip())) && !element.closest('[data-scrolls]')
  }
  // To read a text takes the browser far longer than to measure its place.
  return [...document.body.querySelectorAll<HTMLElement>(':not(svg, svg *)')]
    .filter(element => isCut(element) && (element.innerText?.trim() || element.matches('input')))
    .map(element => element.innerText || element.outerHTML)
}

/** What can't be pressed where the assistant's button starts. */
function coveredControls(): string[] {
  const controls = Array.from(document.querySelectorAll('button, a, input, textarea, [role=slider], [role=option]'))
  const button = controls.find(({ textContent }) => textContent === 'AI')
  if (!button || document.querySelector('dialog[open]')) return []
  const { left, top, right, bottom } = button.getBoundingClientRect()
  const isCovered = (control: Element) => {
    const box = control.getBoundingClientRect()
    return box.width > 0 && box.left < right && box.right > left && box.top < bottom && box.bottom > top
  }
  return controls.filter(control => control !== button && isCovered(control)).map(({ outerHTML }) => outerHTML)
}

/**
 * Texts that stay Chinese in a language of other letters: they were looked up before it was chosen. Names that others
 * gave have tooltips.
 */
function oldTexts(): string[] {
  if (/^(zh|ja)/.test(document.documentElement.lang)) return []
  const isName = (element: HTMLElement) => element.closest<HTMLElement>('[title]')?.title === element.textContent
  return [...document.body.querySelectorAll<HTMLElement>(':not(.toasts *, [translate=no], [data-scrolls] *)')]
    .filter(element => !element.children.length && !isName(element))
    .map(element => [element.textContent, element.title, element.ariaLabel].join(' ').trim())
    .filter(text => /\p{Script=Han}/u.test(text))
}

/** What weak eyes can't read, or screen readers can't tell. English stands for all languages. */
async function barriers(): Promise<string[]> {
  const { axe } = window as { axe?: typeof Axe }
  if (document.documentElement.lang !== 'en' || !axe) return []
  const { violations } = await axe.run({ resultTypes: ['violations'], elementRef: true })
  // The texts of a drawing stand apart, not in a row as the rule for names takes them.
  const isDrawing = (id: string, element?: Element) =>
    id.endsWith('name-mismatch') && element?.querySelector('svg text')
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) =>
      nodes
        .filter(({ element }) => !isDrawing(id, element))
        .map(({ html, failureSummary }) => `${id}: ${html} ${failureSummary}`),
    )
}

/** They run where a test has loaded them. */
const checks = { path: 'node_modules/axe-core/axe.min.js' }

type Finder = () => string[] | Promise<string[]>

/** The open page takes over what another tab has chosen, which is quicker than to begin anew in each language. */
async function findIn(languages: string[], finders: Finder[]): Promise<string[]> {
  const root = document.documentElement
  const found: string[] = []
  for (const language of languages) {
    const last = root.lang
    localStorage.setItem('currentLanguage', language)
    // A page that is just fetching its texts may miss the first one.
    while (root.lang === last) {
      dispatchEvent(new Event('storage'))
      await new Promise(requestAnimationFrame)
    }
    await new Promise(requestAnimationFrame)
    const faults = await Promise.all(finders.map(find => find()))
    found.push(...faults.flat().map(fault => `${language}: ${fault}`))
  }
  return found
}

const edition = JSON.parse(readFileSync(join(import.meta.dirname, '../company/company_Full/CONFIG.json'), 'utf8'))
const offered: string[] = edition.language.map(languageNameToCode)
/** Pages are opened in Chinese, where they also end. */
const everyLanguage = [...offered.filter(code => code !== 'cn'), 'cn']
const languagesAt = (width: number) => (width === 1280 ? everyLanguage : ['en', 'de', 'cn'])

/** Panels slide into their places. */
async function expectWhole(page: Page, languages = languagesAt(page.viewportSize()!.width)): Promise<void> {
  const find = `(${findIn})(${JSON.stringify(languages)}, [${cutTexts}, ${coveredControls}, ${oldTexts}, ${barriers}])`
  await expect.poll(() => page.evaluate<string[]>(find), { timeout: 60_000 }).toEqual([])
}

/** More is there to see and to set once a keyboard follows something. */
async function followEverything(page: Page): Promise<void> {
  await page.getByRole('navigation').getByRole('button', { name: '灯光协同' }).click()
  for (const mode of [0, 1]) {
    await page.getByRole('row').last().getByRole('button').last().click()
    await page.getByRole('listitem').nth(mode).getByRole('button').click()
    const control = page.locator('[data-status]')
    await control.click()
    await expect(control).toHaveAttribute('data-status', 'started')
    await expectWhole(page)
  }
}

/** With the longest name that there can be. */
const macro = { id: 'one', name: 'Jump, reload and aim', delay: 1, loopTime: 1, type: '循环次数', event: [] }

// Some pages need the local services.
test.use({ edition: 'web-Full', link: 'services', locale: 'zh-CN' })
// Each page is shown in every language, and a busy machine takes its time.
test.describe.configure({ timeout: 360_000 })

for (const [width, height] of [
  [1280, 720],
  [1600, 900],
  // What the browser's own bars leave of such a screen, and of a laptop's.
  [1600, 800],
  [1440, 760],
]) {
  test.describe(`in a window of ${width} x ${height}`, () => {
    test.use({ viewport: { width, height } })

    test.beforeEach(async ({ page }) => {
      if (width === 1280) await page.addInitScript(checks)
    })

    // One of the mice has magnetic buttons, the other recoil tables and lights.
    for (const device of ['keyboard', 'mouse-nrf54l', 'mouse-pan1080'] as const) {
      test(`no page of a ${device} cuts anything off`, async ({ page, ports, community }) => {
        plugIn(ports, device)
        await page.addInitScript(macros => localStorage.setItem('ALL_MACROS', macros), JSON.stringify([macro]))
        await page.addInitScript(session => localStorage.setItem('cloudSession', session), community.session)
        await page.goto('/')
        await onEveryPage(page, () => expectWhole(page))
        if (device === 'keyboard') await followEverything(page)
      })
    }

    test('nor does the page of a screen', async ({ page, ports }) => {
      plugIn(ports, 'keyboard-screen')
      await page.goto('/')
      await page.getByRole('button', { name: '屏幕设置', exact: true }).click()
      await expect(page.locator('canvas')).toBeVisible()
      await expectWhole(page)
      await page.getByRole('tab').last().click()
      await expect(page.getByRole('table')).toBeVisible()
      await expectWhole(page)
    })

    test('nor do the pages without a device', async ({ page }) => {
      await page.goto('/')
      const settings = page.getByRole('button', { name: '程序设置' })
      await expect(settings).toBeVisible()
      await expectWhole(page)
      await settings.click()
      await expect(page.getByRole('switch')).toBeVisible()
      await expectWhole(page)
    })

    test('nor does the way to an account', async ({ page, keyboard: _plugged }) => {
      await page.goto('/')
      await page.getByRole('banner').getByRole('button').filter({ hasText: '注册' }).click()
      const fields = page.getByRole('dialog').getByRole('textbox')
      await expect(fields.first()).toBeVisible()
      for (const field of await fields.all()) await field.fill(' ')
      await expectWhole(page)
      await page.getByRole('checkbox').click()
      await expectWhole(page)
    })

    test('nor do the panels of the AI service', async ({ page, keyboard: _plugged, ai: _ }) => {
      await page.goto('/')
      await press(page, '灯光设置')
      await press(page, 'AI灯效')
      await expect(page.getByRole('dialog')).toBeVisible()
      await expectWhole(page)
      await page.getByRole('switch').click()
      await page.getByRole('textbox').last().fill('emitFrame(5)')
      await press(page, '立即生成灯效')
      await press(page, '保存')
      await expect(page.getByRole('listitem').getByRole('img')).toBeVisible()
      await expectWhole(page)
      await page.keyboard.press('Escape')
      await press(page, 'AI助手')
      await expect(page.getByRole('dialog')).toBeVisible()
      await expectWhole(page)
      await press(page, 'AI工具')
      await expect(page.getByRole('tab', { selected: true }).last()).toBeInViewport()
      await expectWhole(page)
    })

    test('nor does the test tool', async ({ page }) => {
      await page.goto('/#/keyboard-testing')
      await expect(page.locator('[data-key=Escape]')).toBeVisible()
      await page.keyboard.press('NumpadSubtract')
      await expect(page.locator('[data-state=tested]')).toBeVisible()
      await expectWhole(page)
      await page.getByRole('tab').last().click()
      await page.mouse.dblclick(600, 300)
      await page.locator('section button').click()
      await expectWhole(page)
    })
  })
}

/** What opens a dialog, from the menu on. */
const waysToDialogs = [
  ['keyboard', '键盘设置', '快捷改键'],
  ['keyboard', '键盘设置', '磁轴设置', 'Esc', '调整'],
  ['keyboard', '键盘设置', '高级设置', 'F1', '触发点设定'],
  ['keyboard', '更多', '立即恢复'],
  ['keyboard', '更多', '关闭IOT驱动'],
  ['keyboard-screen', '屏幕设置', '同步天气'],
  ['keyboard-screen', '屏幕设置', '清除屏幕'],
  ['mouse-pan1080', '指针设置', '重置'],
] as const

for (const [device, ...way] of waysToDialogs) {
  test(`the dialog of a ${device} behind "${way.join(', ')}" is whole and readable`, async ({ page, ports }) => {
    plugIn(ports, device)
    await page.addInitScript(checks)
    await page.goto('/')
    for (const name of way) {
      const [button, tab, key] = (['button', 'tab', 'option'] as const).map(role => page.getByRole(role, { name }))
      const next = button.or(tab).or(key).first()
      await expect(next).toBeVisible()
      // Rows that come once the device was read would push it from under the pointer.
      await expect(page.locator('[data-closed]')).toHaveCount(0)
      await next.click()
    }
    await expect(page.getByRole('dialog')).toBeVisible()
    await expectWhole(page)
  })
}

test.describe('in a browser', () => {
  test.use({ link: 'browser' })

  test('a keyboard that sleeps leaves room beside it for what to do', async ({ page, ports, community }) => {
    const keyboard = plugIn(ports, 'bluetooth-keyboard')
    await page.addInitScript(session => localStorage.setItem('cloudSession', session), community.session)
    await page.addInitScript(checks)
    await page.goto('/')
    await expect(page.getByRole('banner')).toContainText('80%')
    keyboard.sleep(true)
    await expect(page.getByRole('button', { name: '已插上数据线？' })).toBeVisible()
    await expectWhole(page)
  })
})

test('what a key does now leaves room for what to do next', async ({ page, keyboard: _plugged }) => {
  const event = [{ type: 'keyboard', keyCode: 'KeyB', isDown: true }]
  await page.addInitScript(macros => localStorage.setItem('ALL_MACROS', macros), JSON.stringify([{ ...macro, event }]))
  await page.goto('/')
  await key(page, 'CapsLock').click()
  for (const name of ['L-Shift', 'R-Shift', 'PrtSc', '确认']) await press(page, name)
  await key(page, 'CapsLock').click()
  await expect(page.getByRole('main')).toContainText('L-Shift + R-Shift + PrtSc')
  await expectWhole(page)
  await page.getByRole('tab', { name: '宏设置' }).click()
  for (const name of [macro.name, '确认']) await press(page, name)
  await page.getByRole('tab', { name: '组合键' }).click()
  await key(page, 'CapsLock').click()
  await expect(page.getByRole('main')).toContainText(macro.name)
  await expectWhole(page)
})

test('whatever the pointer is on stays readable', async ({ page, keyboard: _plugged }) => {
  await page.addInitScript(checks)
  await page.goto('/')
  const main = page.getByRole('main')
  const menu = page.getByRole('navigation').getByRole('button')
  const hover = async (place: Locator) => {
    await place.hover()
    await expectWhole(page, ['en', 'cn'])
  }
  await main.getByRole('button', { expanded: false }).first().click()
  await hover(main.getByRole('listitem').getByRole('button').first())
  await menu.filter({ hasText: '灯光设置' }).click()
  await hover(menu.first())
  await hover(main.getByRole('button', { pressed: false }).first())
})
