/*
 * Packs two made-up images with fflate and checks what unpackFirmware reads from them: the images
 * by their part when the package is sound, undefined when it is not. The second argument tells it
 * whether to expect an archive or one bare image.
 */
import { deflateSync, zipSync } from 'fflate'
import { expect, it } from 'vitest'
import { unpackFirmware } from './firmware-package'

const image = Uint8Array.from({ length: 9000 }, (_, i) => (i * 37) >> 3)
const [usb, rf] = [image, image.toReversed()]

it('gives the images that a package holds, and nothing else of it', () => {
  const archive = zipSync({
    'firmwareFile.bin': usb,
    'firmwareRFFile.bin': [rf, { level: 0 }],
    '../firmwareFile.bin': rf,
    'readme.txt': rf,
  })
  expect(unpackFirmware(archive, true)).toEqual({ usb, rf })
  expect(unpackFirmware(deflateSync(usb), false)).toEqual({ usb })
})

it('gives nothing of a package that is cut off, changed, too large or no package', () => {
  const archive = zipSync({ 'firmwareFile.bin': [usb, { level: 0 }] })
  // Level 0 stores the image as it is, so this flips one bit of its content and leaves every
  // length as it was.
  const changed = archive.with(5000, archive[5000] ^ 1)
  const packed = deflateSync(usb)
  const bomb = deflateSync(new Uint8Array(17 * 2 ** 20))
  // The empty one must fail while it is read: an archive without entries would give {}, not
  // undefined.
  const archives = [archive.subarray(0, -100), changed, packed, new Uint8Array()]
  const bare = [packed.subarray(0, -5), bomb, new Uint8Array()]
  expect(archives.map(data => unpackFirmware(data, true))).toEqual(archives.map(() => undefined))
  expect(bare.map(data => unpackFirmware(data, false))).toEqual(bare.map(() => undefined))
})
