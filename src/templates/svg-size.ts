import { writeAttribute } from './svg-dom'

/** Draws an SVG template `scale` times its size; the page's layout sees the size that is drawn. */
export function sizeSvg(root: Element, width: number, height: number, scale = 1): void {
  writeAttribute(root, 'viewBox', `0 0 ${width} ${height}`)
  writeAttribute(root, 'width', width * scale)
  writeAttribute(root, 'height', height * scale)
}
