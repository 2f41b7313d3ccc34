/*
 * Draws the captured display colours as a grid of rounded cells on a canvas. Once mounted, a timer
 * compares the newest colours with those drawn last and paints when a different array is there, so
 * a new picture needs no React render. The size of the canvas and the places of the cells come
 * from the same cell and gap lengths.
 */
import { useEffect, useRef } from 'react'
import { every } from '@/common/waiting'
import { ScreenCaptureServiceClient } from '@/services/screen-capture-client'
import styles from '../light-sync.module.css'
import { SCREEN_PERIOD } from '../services/screen-sync-controller'

const CELL = 15
const GAP = 2.5

/** Drawn twice as fine as it is laid out, for dense displays. */
const DENSITY = 2

/**
 * One gap fewer than cells: 3 of them take 3 * 15 + 2 * 2.5 = 50.
 */
const lengthOf = (count: number) => count * CELL + (count - 1) * GAP

function drawCells(context: CanvasRenderingContext2D, colours: number[], columns: number, rows: number): void {
  // This replaces the former transform, so the scale does not add up from one drawing to the next.
  context.setTransform(DENSITY, 0, 0, DENSITY, 0, 0)
  context.clearRect(0, 0, lengthOf(columns), lengthOf(rows))
  context.strokeStyle = 'rgb(255 255 255 / 16%)'
  context.lineWidth = 0.2
  for (let cell = 0; cell < columns * rows; cell++) {
    // Three numbers belong to each cell; missing ones count as 0.
    const [r = 0, g = 0, b = 0] = colours.slice(cell * 3, cell * 3 + 3)
    context.beginPath()
    const [column, row] = [cell % columns, Math.floor(cell / columns)]
    context.roundRect(column * (CELL + GAP), row * (CELL + GAP), CELL, CELL, 2)
    context.fillStyle = `rgb(${r} ${g} ${b})`
    context.fill()
    context.stroke()
  }
}

/** The colours of the display as cells. */
export function ScreenColorPreview() {
  const canvas = useRef<HTMLCanvasElement>(null)
  const { COLUMNS, ROWS } = ScreenCaptureServiceClient.getInstance()
  useEffect(() => {
    const context = canvas.current!.getContext('2d')!
    let drawn: number[] | undefined
    return every(SCREEN_PERIOD, () => {
      const { outputs } = ScreenCaptureServiceClient.getInstance()
      // Compared by identity: an array filled anew in place would not be painted.
      if (!outputs.length || outputs === drawn) return
      drawn = outputs
      drawCells(context, outputs, COLUMNS, ROWS)
    })
  }, [])
  return (
    <canvas
      ref={canvas}
      className={styles.cells}
      width={lengthOf(COLUMNS) * DENSITY}
      height={lengthOf(ROWS) * DENSITY}
    />
  )
}
