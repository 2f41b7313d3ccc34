/**
 * Small helpers through which drawings are changed after they have been put into the page. Setters
 * for attributes, styles and texts go through a few write functions that first compare with what
 * the DOM holds, so a repeated call with the same value costs a read and no change. The helpers
 * keep no state of their own; whether a text has been anchored, for instance, is read from its
 * attribute.
 */
const SVG = 'http://www.w3.org/2000/svg'

/** Drawings are refreshed far more often than they change, so nothing is written that stands there already. */
export function writeAttribute(element: Element, name: string, value: string | number): void {
  // Attributes are strings, so 12 has to be compared as "12". A missing attribute reads as null
  // and is written even when the value is empty.
  if (element.getAttribute(name) !== `${value}`) element.setAttribute(name, `${value}`)
}

export function writeStyle(element: SVGElement | HTMLElement, name: string, value: string): void {
  // An unset property reads as an empty string, so clearing it again writes nothing. Names are
  // hyphenated, as in CSS.
  if (element.style.getPropertyValue(name) !== value) element.style.setProperty(name, value)
}

function writeText(element: Node, text: string): void {
  if (element.textContent !== text) element.textContent = text
}

/** Moves the start of every line by a share of its width and anchors the text there; once, or it would drift. */
function anchor(text: SVGTextElement, position: 'middle' | 'end', share: number): void {
  // The attribute serves as the mark that the shift is done. Later changes of the text keep the x
  // found now, so the text needs its layout before the first call.
  if (text.getAttribute('text-anchor') === position) return
  for (const line of text.querySelectorAll('tspan')) {
    const x = Number(line.getAttribute('x')) + line.getBBox().width * share
    line.setAttribute('x', `${Number(x.toFixed(6))}`)
  }
  text.setAttribute('text-anchor', position)
}

/** What widgets do to the named elements of their drawings. */
export const SvgDomUtils = {
  svg_create_element<Tag extends keyof SVGElementTagNameMap>(
    tag: Tag,
    attributes: Record<string, string | number>,
  ): SVGElementTagNameMap[Tag] {
    // Without the SVG namespace the browser would create an unknown HTML element, which draws
    // nothing.
    const element = document.createElementNS(SVG, tag)
    for (const [name, value] of Object.entries(attributes)) element.setAttribute(name, `${value}`)
    return element
  },
  // For a line at x 10 that is 40 wide, the middle is put at 30 and, in the function below, the
  // end at 50.
  svg_text_middle: (text: SVGTextElement) => anchor(text, 'middle', 0.5),
  svg_text_right: (text: SVGTextElement) => anchor(text, 'end', 1),
  // Unlike the other two, this measures nothing: a line that has an x keeps it, and one without
  // gets 0.
  svg_text_left(text: SVGTextElement): void {
    for (const line of text.querySelectorAll('tspan')) if (!line.hasAttribute('x')) line.setAttribute('x', '0')
    writeAttribute(text, 'text-anchor', 'start')
  },
  svg_fillRect(group: Element, color: string): void {
    const rect = group.querySelector('rect')
    if (rect) writeAttribute(rect, 'fill', color)
  },
  // The whole transform is replaced, so the other axis goes back to 0; use the XY form to keep
  // both.
  svg_setTransformX: (element: Element, x: number) => SvgDomUtils.svg_setTransformXY(element, x, 0),
  svg_setTransformY: (element: Element, y: number) => SvgDomUtils.svg_setTransformXY(element, 0, y),
  svg_setTransformXY: (element: Element, x: number, y: number) =>
    writeAttribute(element, 'transform', `translate(${x}, ${y})`),
  // In an SVG text the first line alone is written and further lines stay as they are. Elements of
  // kinds not named here are left untouched, without an error.
  setText(element: Node, text: string): void {
    if (element instanceof SVGTextElement) {
      const line = element.querySelector('tspan')
      if (line) writeText(line, text)
    } else if (element instanceof SVGTSpanElement || element instanceof HTMLDivElement || element instanceof Text) {
      writeText(element, text)
    }
  },
  /** Line by line; lines of the drawing that the text lacks become empty. */
  setText_arr(text: SVGTextElement, lines: string[]): void {
    // Lines beyond those the drawing has are dropped, since no tspan is added.
    text.querySelectorAll('tspan').forEach((line, i) => writeText(line, lines[i] ?? ''))
  },
  setFill: (element: Element, color: string) => writeAttribute(element, 'fill', color),
  div_flex_center(div: HTMLElement): void {
    writeStyle(div, 'display', 'flex')
    writeStyle(div, 'justify-content', 'center')
    writeStyle(div, 'align-items', 'center')
  },
  pointer_click(element: SVGElement | HTMLElement, handler: (event: Event) => void): void {
    writeStyle(element, 'cursor', 'pointer')
    element.addEventListener('click', handler)
  },
  // An empty value removes the inline `none` from an SVG element. An HTML element gets `flex`,
  // which keeps a centred layout in force.
  show: (element: SVGElement | HTMLElement) =>
    writeStyle(element, 'display', element instanceof SVGElement ? '' : 'flex'),
  // Measured in the viewport, after scaling; with a parent, relative to its top left corner.
  getRect(element: Element, parent?: Element) {
    const { x, y, width: w, height: h } = element.getBoundingClientRect()
    const origin = parent?.getBoundingClientRect()
    return { x: x - (origin?.x ?? 0), y: y - (origin?.y ?? 0), w, h }
  },
}
