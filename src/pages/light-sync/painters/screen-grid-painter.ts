/*
 * Writes the captured colours into a canvas with one pixel for each cell of the grid.
 */
import { ScreenCaptureServiceClient } from '@/services/screen-capture-client'
import { Surface } from './surface'

/** Shows the colours of a display, one pixel for each cell. */
export class ScreenGridPainter extends Surface {
  constructor(private readonly grid = ScreenCaptureServiceClient.getInstance()) {
    super(grid.COLUMNS, grid.ROWS)
  }

  drawScreen(colours: number[]): void {
    const { COLUMNS, ROWS } = this.grid
    const picture = this.context.createImageData(COLUMNS, ROWS)
    for (let cell = 0; cell < COLUMNS * ROWS; cell++) {
      // Three numbers become four bytes, the last one opaque: cell 2 reads from 6 and writes from
      // 8.
      picture.data.set([...colours.slice(cell * 3, cell * 3 + 3), 255], cell * 4)
    }
    this.context.putImageData(picture, 0, 0)
    this.finish()
  }
}
