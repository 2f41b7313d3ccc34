import { mkdirSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

/** The parts of Electron's own folder that the packager looks for. Its real one can't be downloaded everywhere. */
const folder = process.argv[2]

function write(path, content) {
  mkdirSync(dirname(join(folder, path)), { recursive: true })
  writeFileSync(join(folder, path), content, { mode: 0o755 })
}

const info = name => `<?xml version="1.0" encoding="UTF-8"?>
<!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
<plist version="1.0"><dict><key>CFBundleName</key><string>${name}</string>
<key>CFBundleExecutable</key><string>${name}</string></dict></plist>
`

function writeApp(place, name) {
  write(`${place}/${name}.app/Contents/Info.plist`, info(name))
  write(`${place}/${name}.app/Contents/MacOS/${name}`, '')
}

/** What the packager looks for to switch off what the program needs not: a mark, a version, a length, and the switches. */
const switches = `dL7pKGdnNz796PbbjQWNKmHXBZaB9tsX\x01\x08${'1'.repeat(8)}`

write('win/electron.exe', switches)
writeApp('mac', 'Electron')
write('mac/Electron.app/Contents/Frameworks/Electron Framework.framework/Electron Framework', switches)
mkdirSync(join(folder, 'mac/Electron.app/Contents/Resources'), { recursive: true })
for (const part of ['', ' (GPU)', ' (Plugin)', ' (Renderer)']) {
  writeApp('mac/Electron.app/Contents/Frameworks', `Electron Helper${part}`)
}
