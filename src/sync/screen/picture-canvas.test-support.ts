const RED = 0xff0000

/** Node has no canvas to draw on: here a picture is the list of its red pixels. */
export async function base64ToCImageData(source: string, w: number, h: number) {
  if (source === 'broken') throw new Error('The source image cannot be decoded')
  const colours = new Uint32Array(w * h)
  for (const at of JSON.parse(source)) colours[at] = RED
  return { width: w, colours }
}
