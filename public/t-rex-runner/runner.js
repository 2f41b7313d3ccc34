/**
 * A small game for whoever waits: a dinosaur that jumps over cactuses. It stands in a frame of the application, which
 * sends it the keys that are pressed elsewhere on the page.
 */
import { drawBird, drawCactus, drawDinosaur } from './figures.js'

const canvas = document.querySelector('canvas')
const context = canvas.getContext('2d')

/** The game is drawn on a strip of this height, as wide as the frame allows. */
const HEIGHT = 200
const GROUND = 170
const DINOSAUR = { x: 40, width: 30, height: 34, duckedHeight: 20 }
/** Per second, in units of the strip. */
const FIRST_SPEED = 260
const MOST_SPEED = 620
const SPEED_UP = 6
const GRAVITY = 1900
const JUMP = 620
/** No frame moves further than this, even after a pause. */
const LONGEST_STEP = 0.05
const FIRST_BIRD = 300

const game = { state: 'ready', best: 0 }
let width = 600
let last = 0

function begin() {
  const run = { height: 0, rise: 0, isDucking: false, speed: FIRST_SPEED, distance: 0, obstacles: [], gap: 300 }
  Object.assign(game, run, { state: 'running' })
  last = performance.now()
  requestAnimationFrame(step)
}

const scoreOf = distance => Math.floor(distance / 20)

/** Always far enough from the last one to land in between. */
function addObstacle() {
  const isBird = scoreOf(game.distance) > FIRST_BIRD && Math.random() < 0.25
  const size = isBird
    ? { width: 30, height: 18, above: 26 }
    : { width: 14 + 12 * Math.floor(Math.random() * 3), above: 0 }
  game.obstacles.push({ x: width, height: 26 + Math.floor(Math.random() * 12), ...size, isBird })
  game.gap = game.speed * (0.9 + Math.random() * 0.9)
}

function touches({ x, width, height, above }) {
  const tall = game.isDucking ? DINOSAUR.duckedHeight : DINOSAUR.height
  // Its outline is smaller than the box around it.
  const isBeside = x > DINOSAUR.x + DINOSAUR.width - 6 || x + width < DINOSAUR.x + 6
  return !isBeside && game.height < above + height - 4 && game.height + tall > above + 2
}

function move(seconds) {
  game.speed = Math.min(game.speed + SPEED_UP * seconds, MOST_SPEED)
  game.distance += game.speed * seconds
  game.gap -= game.speed * seconds
  game.rise -= GRAVITY * seconds * (game.isDucking ? 2 : 1)
  game.height = Math.max(game.height + game.rise * seconds, 0)
  for (const obstacle of game.obstacles) obstacle.x -= game.speed * seconds
  game.obstacles = game.obstacles.filter(({ x, width }) => x + width > 0)
  if (game.gap <= 0) addObstacle()
  if (!game.obstacles.some(touches)) return
  game.state = 'over'
  game.endedAt = performance.now()
  game.best = Math.max(game.best, scoreOf(game.distance))
}

const digits = score => `${score}`.padStart(5, '0')

function draw() {
  const scale = canvas.height / HEIGHT
  context.setTransform(scale, 0, 0, scale, 0, 0)
  context.clearRect(0, 0, width, HEIGHT)
  context.fillStyle = '#3e3e3e'
  context.fillRect(0, GROUND, width, 1.5)
  const offset = (game.distance ?? 0) % 90
  for (let x = -offset; x < width; x += 90) {
    context.fillRect(x + 12, GROUND + 7, 9, 1.5)
    context.fillRect(x + 55, GROUND + 13, 5, 1.5)
  }
  const step = game.state === 'running' && !game.height ? Math.floor(game.distance / 24) % 2 : undefined
  drawDinosaur(context, DINOSAUR.x, GROUND - (game.height ?? 0), {
    step,
    isDucking: game.isDucking,
    isHurt: game.state === 'over',
  })
  for (const { isBird, x, width, height, above } of game.obstacles ?? [])
    if (isBird) drawBird(context, x, GROUND - above, Math.floor(game.distance / 60) % 2)
    else drawCactus(context, x, GROUND, width, height)
  context.fillStyle = '#6b6b6b'
  context.font = '600 13px ui-monospace, monospace'
  context.textAlign = 'right'
  context.fillText(
    `${game.best ? `HI ${digits(game.best)}   ` : ''}${digits(scoreOf(game.distance ?? 0))}`,
    width - 16,
    24,
  )
  if (game.state === 'running') return
  // A triangle needs no translation.
  context.beginPath()
  context.moveTo(width / 2 - 10, 70)
  context.lineTo(width / 2 + 14, 84)
  context.lineTo(width / 2 - 10, 98)
  context.fill()
}

function step(now) {
  if (game.state !== 'running') return
  move(Math.min((now - last) / 1000, LONGEST_STEP))
  last = now
  draw()
  if (game.state === 'running') requestAnimationFrame(step)
}

/** Who is hit while jumping must not begin anew by the same key press. */
const PAUSE = 400

function jump() {
  if (game.state === 'ready' || (game.state === 'over' && performance.now() - game.endedAt > PAUSE)) begin()
  else if (game.state === 'running' && !game.height) game.rise = JUMP
}

document.addEventListener('keydown', event => {
  if (!['Space', 'ArrowUp', 'ArrowDown'].includes(event.code)) return
  event.preventDefault()
  if (event.code === 'ArrowDown') game.isDucking = true
  else if (!event.repeat) jump()
})
document.addEventListener('keyup', ({ code }) => {
  if (code === 'ArrowDown') game.isDucking = false
})
document.addEventListener('pointerdown', jump)

window.addEventListener('message', ({ source, data }) => {
  if (source !== window.parent || data?.type !== 'trex-runner-key-event') return
  const { eventType = 'keydown', key = ' ', code = 'Space', keyCode = 32, location = 0, repeat, shiftKey } = data
  const event = new KeyboardEvent(eventType, {
    key,
    code,
    keyCode,
    location,
    repeat: Boolean(repeat),
    shiftKey: Boolean(shiftKey),
    bubbles: true,
    cancelable: true,
  })
  document.dispatchEvent(event)
})

new ResizeObserver(() => {
  canvas.width = Math.max(canvas.clientWidth * devicePixelRatio, 1)
  canvas.height = Math.max(canvas.clientHeight * devicePixelRatio, 1)
  width = (HEIGHT * canvas.width) / canvas.height
  draw()
}).observe(canvas)
