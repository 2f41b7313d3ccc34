/** The figures of the game, made of squares: each row of text is one of pixels. */

const head = `
..........########
..........#.######
..........########
..........########
..........#####...
#........#######..
#.......######....
##.....##########.
###...########..#.
##############....
.############.....
..##########......
...########.......
....######........`

/**
 * Steps 0 and 1 alternate while running; 2, with both feet down, is the default stance. Each text
 * opens with a line break, so its first row starts below the last one of head.
 */
const legs = [
  `
....##..##........
....#...##........
....##............`,
  `
....##..##........
....##..#.........
........##........`,
  `
....##..##........
....#...#.........
....##..##........`,
]

const ducked = `
#..................########
##....#############.#######
###########################
.##########################
..###############.#####....
...############............
....##....##...............
....##....##...............`

const wings = [
  `
......#............
.....###...........
..##.#####.........
.################..
################...
...#########.......`,
  `
..##...............
.################..
################...
...#########.......
....####...........
....##.............`,
]

/**
 * Rows are stacked upwards from bottom, so the last one rests on it whatever their count: 17 rows
 * of size 2 reach 34 units up. Each square is half a unit larger than its cell, and the overlap
 * hides seams at fractional scales.
 */
function drawRows(context, rows, x, bottom, size) {
  const lines = rows.trim().split('\n')
  for (const [row, line] of lines.entries())
    for (const [column, sign] of [...line].entries())
      if (sign === '#')
        context.fillRect(x + column * size, bottom - (lines.length - row) * size, size + 0.5, size + 0.5)
}

export function drawDinosaur(context, x, bottom, { step = 2, isDucking, isHurt }) {
  context.fillStyle = isHurt ? '#ff5555' : '#337d6d'
  // The ducked figure has its legs drawn in, so step changes nothing here.
  if (isDucking) drawRows(context, ducked, x, bottom, 2)
  else drawRows(context, head + legs[step], x, bottom, 2)
}

/**
 * beat is an index into wings, so it must be 0 or 1.
 */
export function drawBird(context, x, bottom, beat) {
  context.fillStyle = '#5582c7'
  drawRows(context, wings[beat], x, bottom, 1.8)
}

/** One trunk with two arms for every dozen of its width. */
export function drawCactus(context, x, bottom, width, height) {
  context.fillStyle = '#58baa8'
  // A width of 26 gives trunks at 0 and 12; a third at 24 would need 36, more than the 28 allowed.
  for (let left = x; left + 12 <= x + width + 2; left += 12) {
    context.fillRect(left + 4, bottom - height, 5, height)
    context.fillRect(left, bottom - height * 0.7, 2.5, height * 0.35)
    context.fillRect(left, bottom - height * 0.42, 5, 2.5)
    context.fillRect(left + 10.5, bottom - height * 0.85, 2.5, height * 0.35)
    context.fillRect(left + 8, bottom - height * 0.57, 5, 2.5)
  }
}
