/*
 * Drives the community pages of the web program in a real browser, against the `community`
 * fixture. Accounts, likes, search, sharing, downloads and failing requests are played through as
 * a user would, by role and visible text. Most of the tests that need an account begin with
 * `join`, which registers and then hands over to `signIn`; both fill their forms through `fill`.
 * Requests are bent with `page.route`, which has to be in place before the press that sends them.
 * Locators such as `row` are looked up afresh at each use, so one variable follows its row through
 * changing lists.
 */
import type { Page } from '@playwright/test'
import { chromebook, expect, plugIn, test } from './fixtures'
import { press } from './keys'

// Applies to the tests below unless a `describe` sets its own value: the last three groups replace
// `link` or `edition`.
test.use({ edition: 'web-Full', link: 'services', locale: 'en-US' })

const chooseTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click()
/**
 * A string matches any row whose name contains it, while the patterns used below can also anchor
 * the start or exclude rows.
 */
const row = (page: Page, name: string | RegExp) => page.getByRole('row', { name })

/**
 * Fills one field after the other in the order in which they are written. The focus stays in the
 * last one, and callers rely on that when they press Enter next. A field that isn't named keeps
 * its text.
 */
async function fill(page: Page, fields: Record<string, string>): Promise<void> {
  // Labels must match exactly, or `Password` would also find `Password again` and Playwright would
  // refuse the ambiguous locator.
  for (const [name, text] of Object.entries(fields)) await page.getByLabel(name, { exact: true }).fill(text)
}

/**
 * Expects the sign-in form to be open already. Enter goes to the password field because it is
 * filled last, and the wait for the message keeps callers from going on before the session exists.
 */
async function signIn(page: Page, password: string): Promise<void> {
  await fill(page, { 'E-mail': 'ann@example.org', Password: password })
  await page.keyboard.press('Enter')
  await expect(page.getByText('You are signed in')).toBeVisible()
}

/** Registers, and signs in. */
async function join(page: Page): Promise<void> {
  // Goes through two refusals before it succeeds: first without the agreement, then with passwords
  // that differ. Each refusal has to leave the dialog and its entries in place for the next
  // attempt.
  await press(page, 'Register')
  const dialog = page.getByRole('dialog')
  // The last two differ on purpose, `secret1` against `secret`. That mistake must come to light
  // only after the agreement is accepted.
  const entered = { 'E-mail': 'ann@example.org', 'User name': 'Annie', Password: 'secret1', 'Password again': 'secret' }
  await fill(page, entered)
  await dialog.getByRole('button', { name: 'Register' }).click()
  // Nobody would hear it from beside the dialog.
  await expect(dialog.getByText('Accept the user agreement first')).toBeVisible()
  await dialog.getByRole('checkbox').click()
  // Ticking the box opens a second dialog, which takes the focus; once it is accepted, the focus
  // has to return to the box it came from.
  await expect(page.getByRole('dialog', { name: 'User agreement' })).toBeFocused()
  await press(page, 'Accept')
  await expect(dialog.getByRole('checkbox')).toBeFocused()
  await dialog.getByRole('button', { name: 'Register' }).click()
  // The message stands in two places at once, so `toBeVisible` would fail here for finding more
  // than one element.
  await expect(page.getByText('The passwords differ')).toHaveCount(2)
  // Corrects a single field; the registration below works only if the other entries are still
  // there.
  await fill(page, { 'Password again': 'secret1' })
  await dialog.getByRole('button', { name: 'Register' }).click()
  await expect(page.getByText('Your account is ready')).toBeVisible()
  // Registering alone doesn't sign in, so the new password is put to use right away.
  await signIn(page, 'secret1')
}

// Naming `keyboard` is enough to have Playwright set that fixture up, though the test doesn't use
// its value. The password goes from `secret1` to `secret2` by the account form, then to `secret3`
// by a mailed code.
test('an account stays signed in, and gets new passwords', async ({ page, keyboard: _plugged, community }) => {
  await page.goto('/')
  await join(page)
  // The button with the user name must be there again after this, which shows that the session
  // outlives the page.
  await page.reload()
  await press(page, 'Annie')
  // `secret` is wrong, since the account was made with `secret1`.
  await fill(page, { 'Old password': 'secret', 'New password': 'secret2', 'New password again': 'secret2' })
  await page.keyboard.press('Enter')
  await expect(page.getByLabel('Old password')).toHaveAccessibleDescription('The old password is wrong')
  // Only the wrong field is typed again. The change goes through with the new password that was
  // kept in the other two.
  await fill(page, { 'Old password': 'secret1' })
  await page.keyboard.press('Enter')
  await expect(page.getByText('You are signed out')).toBeVisible()
  // Changing the password ends the session. The page and its banner both have a button of this
  // name, hence the search within `main`.
  await expect(page.getByRole('main').getByRole('button', { name: 'Sign in' })).toBeFocused()

  await page.getByRole('banner').getByRole('button', { name: 'Sign in' }).click()
  await press(page, 'Forgot your password?')
  await fill(page, { 'E-mail': 'ann@example.org' })
  await press(page, 'Mail me a code')
  // Once a code is asked for, the button shows seconds instead, such as `42s`, and can't be
  // pressed for another mail.
  await expect(page.getByRole('button', { name: /^\d+s$/ })).toBeDisabled()
  // The mails are collected in the test's process, not in the page, so they have to be polled for.
  // One request must make exactly one mail.
  await expect.poll(() => community.mails).toHaveLength(1)
  const [code] = /\d{6}/.exec(community.mails[0])!
  // The spaces around the code stand for careless pasting, and must not make it invalid.
  await fill(page, { Code: ` ${code} `, Password: 'secret3', 'Password again': 'secret3' })
  await press(page, 'Save the new password')
  await expect(page.getByText('You have a new password')).toBeVisible()
  // Signing in is the proof that the mailed code has really replaced the password.
  await signIn(page, 'secret3')
})

test('who is signed in is the same in every tab', async ({ page, keyboard: _plugged, community: _, openTab }) => {
  await page.goto('/')
  // Opened before anybody signs in, and not reloaded later, so what it shows must reach it from
  // the first tab.
  const other = await openTab()
  // A tab that another one covers may miss a press.
  await page.bringToFront()
  await join(page)
  await expect(other.getByRole('button', { name: 'Annie' })).toBeVisible()
  await press(page, 'Annie')
  await press(page, 'Sign out')
  // Matched exactly, so that a longer message which merely contains these words can't pass for it.
  await expect(page.getByText('You are signed out', { exact: true })).toBeVisible()
  // Looked up again at each use: it is visible, then hidden, then visible as the first tab signs
  // out, in and out.
  const invitation = other.getByRole('banner').getByRole('button', { name: 'Sign in' })
  await expect(invitation).toBeVisible()

  await page.getByRole('banner').getByRole('button', { name: 'Sign in' }).click()
  await signIn(page, 'secret1')
  await expect(invitation).toBeHidden()
  // Nobody else may find the account open, whatever becomes of the server.
  await page.route('**/logout', route => route.abort())
  // The request to the server is cut off here. Both tabs must drop the account all the same, and
  // the user is told that the server did not confirm it.
  await press(page, 'Sign out')
  await expect(page.getByText('the server did not confirm it')).toBeVisible()
  await expect(invitation).toBeVisible()
})

test('works of others are liked, found, written and taken over', async ({ page, keyboard: _plugged, community: _ }) => {
  await page.goto('/')
  await press(page, 'Community')
  // Without an account this choice is refused: the message appears and the former tab stays
  // selected.
  await chooseTab(page, 'Liked by me')
  await expect(page.getByText('Sign in first')).toBeVisible()
  await expect(page.getByRole('tab', { name: 'Most liked' })).toHaveAttribute('aria-selected', 'true')
  await join(page)

  const sunset = row(page, /^Sunset/)
  const likes = sunset.getByRole('button', { name: /^Likes/ })
  // The button's text is the bare count, while its accessible name begins with `Likes`. The count
  // is read rather than assumed, so a text of `12` has to become `13`.
  const before = Number(await likes.textContent())
  await likes.click()
  await expect(likes).toHaveText(`${before + 1}`)
  // The lookahead passes over rows that begin with `Sunset`, `Effect` or `It could`; the first
  // likes button among the others is taken. Because it is looked up afresh, it still finds the
  // second liked work once the list holds nothing else.
  const another = row(page, /^(?!Sunset|Effect|It could)/)
    .getByRole('button', { name: /^Likes/ })
    .first()
  await another.click()
  await expect(another).toHaveAttribute('aria-pressed', 'true')
  await chooseTab(page, 'Liked by me')
  // The heading counts as a row too: two liked works make three rows.
  await expect(page.getByRole('row')).toHaveCount(3)
  // By the second click, the next work has moved up.
  await likes.dblclick({ delay: 200 })
  // Three rows become two, not one: the second click must not take the like from the work that
  // slid under the pointer.
  await expect(page.getByRole('row')).toHaveCount(2)
  await another.click()
  await expect(page.getByText('Works that you like appear here')).toBeVisible()

  const search = page.getByRole('textbox', { name: 'Search' })
  // Searching from `Liked by me` isn't confined to that list, since Sunset has just lost its like
  // and is found nevertheless.
  await search.fill('Sun')
  await expect(sunset).toBeVisible()
  // Choosing the tab again ends the search: its own list returns and the field is emptied.
  await chooseTab(page, 'Liked by me')
  await expect(page.getByText('Works that you like appear here')).toBeVisible()
  await expect(search).toHaveValue('')
  // Nothing is asked for.
  await search.press('Enter')
  await expect(page.getByRole('tab', { name: 'Liked by me' })).toHaveAttribute('aria-selected', 'true')
  await search.fill('Sun')
  // Applying writes the work to the device. The download further down instead keeps a copy among
  // the user's own works.
  await sunset.getByRole('button', { name: 'Apply' }).click()
  await expect(page.getByText('Saved to the device')).toBeVisible()
  await sunset.getByRole('button', { name: 'More' }).click()
  await press(page, 'Download')
  await expect(page.getByText('it is now among your works')).toBeVisible()

  await chooseTab(page, 'Macros')
  await row(page, /^Good luck/)
    .getByRole('button', { name: 'Download' })
    .click()
  // A macro from another user is shown before it is taken over, so its contents can be read before
  // the question is answered.
  const question = page.getByRole('dialog', { name: 'Macro from somebody else' })
  await expect(question.getByRole('definition')).toHaveText(/^GOOD.*LUCK/i)
  await question.getByRole('button', { name: 'Download' }).click()
  await expect(page.getByText('it is now among your macros')).toBeVisible()
  // Within `navigation`, because the community page has a tab of the same name.
  await page.getByRole('navigation').getByRole('button', { name: 'Macros' }).click()
  await expect(page.getByRole('button', { name: 'Good luck' })).toBeVisible()

  // What one shares oneself stands there at once, and goes when one deletes it.
  await press(page, 'New macro')
  await press(page, 'Add one press')
  await page.keyboard.press('q')
  // There can be more than one button of this name, and the last one is taken.
  await page.getByRole('button', { name: 'Share' }).last().click()
  await page.getByRole('dialog').getByRole('textbox').fill('Mine')
  await press(page, 'OK')
  await expect(page.getByText('Shared', { exact: true })).toBeVisible()
  // Nobody has pressed Save in this test, yet after sharing the macro no longer counts as unsaved.
  await expect(page.getByRole('button', { name: 'Save', exact: true })).toHaveAttribute('data-unsaved', 'false')
  await press(page, 'Community')
  await chooseTab(page, 'Shared by me')
  // Row 0 is the heading, so row 1 is the first work.
  await page.getByRole('row').nth(1).getByRole('button', { name: 'Delete' }).click()
  await expect(page.getByRole('dialog')).toContainText('Delete "New macro 1"?')
  // Enter confirms the deletion without any focus being moved first.
  await page.keyboard.press('Enter')
  await expect(page.getByText('Works that you share appear here')).toBeVisible()
})

// Takes `ports` instead of `keyboard`, because it needs a device with a screen and plugs it in
// itself before the page loads. It doesn't sign in: pictures can be applied without an account,
// but the macro further down can't be downloaded.
test('pictures are shown large, and written if the screen has room for them', async ({ page, ports, community: _ }) => {
  plugIn(ports, 'keyboard-screen')
  await page.goto('/')
  await press(page, 'Community')
  await chooseTab(page, 'Pictures')
  const search = page.getByRole('textbox', { name: 'Search' })
  await search.fill('300')
  // Too many frames for the device: the user is told how many fit.
  await row(page, /300 frames/)
    .getByRole('button', { name: 'Apply' })
    .click()
  await expect(page.getByText(/room for \d+ frames only/)).toBeVisible()
  await search.fill('Heart')
  const heart = row(page, /220x128/)
  await heart.getByRole('button', { name: 'Heart', exact: true }).click()
  // `naturalWidth` is the width of the image file itself, whatever size it is drawn at. 220 shows
  // that the dialog holds the full 220x128 picture.
  await expect(page.getByRole('dialog').locator('img')).toHaveJSProperty('naturalWidth', 220)
  await page.keyboard.press('Escape')
  await heart.getByRole('button', { name: 'Apply' }).click()
  // Needs a digit from 1 to 9 right before the sign: `3%` and `12%` match, `0%` doesn't. A match
  // therefore means that writing has really begun.
  const progress = page.getByText(/[1-9]%/)
  await expect(progress).toBeVisible()
  // Writing it takes minutes.
  await chooseTab(page, 'Macros')
  await row(page, /^Good luck/)
    .getByRole('button', { name: 'Download' })
    .click()
  // A download that is refused in the meantime must neither stop the writing nor hide its
  // progress.
  await expect(page.getByText('Sign in first')).toBeVisible()
  await chooseTab(page, 'Pictures')
  await expect(progress).toBeVisible()
})

test('a list that fails can be loaded again, and whoever was signed out sees that of all', async ({
  page,
  keyboard: _plugged,
  community: _,
}) => {
  await page.goto('/')
  await join(page)
  // Only the first request fails, so loading again reaches the real list.
  await page.route('**/list_v2', route => route.abort(), { times: 1 })
  await press(page, 'Community')
  await press(page, 'Load it again')
  await expect(row(page, /^Sunset/)).toBeVisible()
  await chooseTab(page, 'Shared by me')
  await expect(page.getByText('Works that you share appear here')).toBeVisible()
  // An answer that arrives properly but carries a `code` other than 0: the server no longer knows
  // the session, though the page still believes in it.
  const ended = { code: 1, err_message: 'session invalid' }
  await page.route('**/user_likes', route =>
    route.fulfill({ json: ended, headers: { 'Access-Control-Allow-Origin': '*' } }),
  )
  await chooseTab(page, 'Liked by me')
  // The page gives up the session by itself, explains why, and goes back to a list that needs no
  // account.
  await expect(page.getByText('You were signed out. Please sign in again.')).toBeVisible()
  await expect(page.getByRole('tab', { name: 'Most liked' })).toHaveAttribute('aria-selected', 'true')
  await expect(row(page, /^Sunset/)).toBeVisible()
  await expect(page.getByRole('banner').getByRole('button', { name: 'Sign in' })).toBeVisible()
})

test('a page that answers in the place of a work does not stay there', async ({
  page,
  keyboard: _plugged,
  community: _,
}) => {
  const payloads = '**/download/bit_image_file/**'
  // HTML with the status 200, where a work's file is expected. The status gives nothing away, so
  // the page has to judge the contents.
  const body = '<html>Sign in to this network</html>'
  await page.route(payloads, route => route.fulfill({ body, headers: { 'Access-Control-Allow-Origin': '*' } }))
  await page.goto('/')
  await press(page, 'Community')
  // Not anchored, so the row is also found when something else stands before its name.
  const sunset = row(page, /Sunset/)
  await expect(sunset).toContainText('could not be loaded')
  // Has to be the same pattern that was routed, or the false answer would stay in force.
  await page.unroute(payloads)
  await sunset.getByTitle('Try again').click()
  await expect(sunset.getByRole('img')).toBeVisible()
  // After a fresh start the picture must come up without another press on `Try again`.
  await page.reload()
  await press(page, 'Community')
  await expect(sunset.getByRole('img')).toBeVisible()
})

test('nobody has to wait until a work is shared, which does not close the dialog that is open by then', async ({
  page,
  keyboard: _plugged,
  community: _,
}) => {
  await page.goto('/')
  await join(page)
  await press(page, 'Macros')
  const share = page.getByRole('main').getByRole('button', { name: 'Share' })
  // Finds the text field of whichever dialog is open, so it means the first one early on and the
  // second one later.
  const description = page.getByRole('dialog').getByRole('textbox')
  // Holds the first work's request back until the second dialog has been filled in. This fixes the
  // order: sharing can't finish before there is another dialog that it might close by mistake.
  await page.route('**/share_bit_image', async route => {
    await expect(description).toHaveValue('Another')
    await route.continue()
  })
  await press(page, 'New macro')
  await share.click()
  await press(page, 'OK')
  await expect(page.getByRole('button', { name: 'Please wait' })).toBeDisabled()
  // Closes the dialog but not the request, which goes on and is reported outside of it.
  await press(page, 'Cancel')
  await expect(page.getByText('It is still being shared')).toBeVisible()
  await share.click()
  await description.fill('Another')
  await expect(page.getByText('Shared', { exact: true })).toBeVisible()
  await expect(page.getByText('It is still being shared')).toBeHidden()
  // The first work has been shared by now, and the second dialog is still open with its text
  // untouched.
  await expect(description).toHaveValue('Another')
})

test('who misses an animation among the still effects is led to it', async ({
  page,
  keyboard: _plugged,
  community: _,
}) => {
  await page.goto('/')
  await join(page)
  await press(page, 'Community')
  // The button is named after its present choice; pressing it offers the other one.
  await press(page, 'Light effects: Still effects')
  await press(page, 'Animated effects')
  const sunset = row(page, /^Sunset/)
  await sunset.getByRole('button', { name: /^Likes/ }).click()
  // The reload brings back the choice of still effects, among which the liked animation can't
  // appear.
  await page.reload()
  await press(page, 'Community')
  await chooseTab(page, 'Liked by me')
  await expect(page.getByText('Works that you like appear here')).toBeVisible()
  // No choice was opened before this press: the empty list itself offers the way to the
  // animations.
  await press(page, 'Animated effects')
  await expect(sunset).toBeVisible()
})

test('a page whose works are all for other devices says so', async ({ page, keyboard: _plugged, community }) => {
  // Runs before the page's own scripts, so the program starts with a session and the test needs no
  // registration.
  await page.addInitScript(session => localStorage.setItem('cloudSession', session), community.session)
  // No work on the page, yet a `totle_count` of 2: that isn't the same as having liked nothing,
  // and needs another message.
  await page.route('**/user_likes', route => route.fulfill({ json: { code: 0, data: { data: [], totle_count: 2 } } }))
  await page.goto('/')
  await press(page, 'Community')
  await chooseTab(page, 'Liked by me')
  await expect(page.getByText('There is nothing for this device on this page')).toBeVisible()
})

test.describe('through the browser', () => {
  test.use({ link: 'browser' })

  test('each choice loads one list, and a download leads to the local services', async ({
    page,
    keyboard: _plugged,
    community: _,
  }) => {
    const lists: string[] = []
    // Listens from before the first load, so that no list is missed. Keeping the methods allows
    // requests other than POST to be left out of the counts.
    page.on('request', request => request.url().includes('/list') && lists.push(request.method()))
    await page.goto('/')
    await press(page, 'Community')
    await expect(row(page, /^Sunset/)).toBeVisible()
    await chooseTab(page, 'Newest')
    // Waits until the list has arrived, so that the next press turns the pages of this one.
    await expect(page.getByRole('table')).toHaveAttribute('aria-busy', 'false')
    await press(page, '2')
    await expect(page.getByRole('row')).toHaveCount(3)
    const search = page.getByRole('textbox', { name: 'Search' })
    await search.fill('a')
    await search.fill('')
    await expect(page.getByRole('button', { name: '2', exact: true })).toHaveAttribute('aria-current', 'page')
    // One for the first list, one for `Newest` and one for page 2. Typing a letter and removing it
    // at once adds none and leaves page 2 in view.
    expect(lists.filter(method => method === 'POST')).toHaveLength(3)
    await chooseTab(page, 'Macros')
    // Looked up at each use, so it means the first macro here and the first configuration after
    // the tab has changed.
    const download = page.getByRole('row').nth(1).getByRole('button', { name: 'Download' })
    await download.click()
    // The fourth is the list of macros.
    expect(lists.filter(method => method === 'POST')).toHaveLength(4)
    await expect(page.getByText('Sign in first')).toBeVisible()
    // Configurations need no account.
    await chooseTab(page, 'Configurations')
    await download.click()
    await expect(page.getByRole('dialog')).toContainText('Do you want to switch over to it?')
  })
})

test.describe('on a Chromebook, which has no local services', () => {
  test.use({ link: 'browser', userAgent: chromebook })

  test('a download says so', async ({ page, keyboard: _plugged, community: _ }) => {
    await page.goto('/')
    await press(page, 'Community')
    await chooseTab(page, 'Configurations')
    await page.getByRole('row').nth(1).getByRole('button', { name: 'Download' }).click()
    // The user agent alone makes the difference: the same press that leads to a question on other
    // systems ends here with a message and no dialog.
    await expect(page.getByText('This needs Windows or macOS')).toBeVisible()
    await expect(page.getByRole('dialog')).toHaveCount(0)
  })
})

test.describe('an edition without accounts', () => {
  test.use({ edition: 'web' })

  test('shows nothing of them', async ({ page, keyboard: _plugged }) => {
    await page.goto('/')
    // Waits for the page to be drawn. Without it, the count of 0 below would also hold for a page
    // that is still empty.
    await expect(page.getByRole('navigation').getByRole('button').last()).toHaveText('More')
    await expect(page.getByRole('button', { name: /^(Community|Account|Sign in|Register)$/ })).toHaveCount(0)
  })
})
