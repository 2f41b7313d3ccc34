import { zipSync, type Zippable } from 'fflate'
import { readdirSync, readFileSync, statSync } from 'node:fs'
import { join, sep } from 'node:path'
import { STARTER } from '@/main/update-swap'

const versionFields: Record<string, string> = { 'APPVersion.json': 'APPVersion', 'package.json': 'version' }

/** The files of a program's folder as installed programs take them, all but the one that no update replaces. */
export function updatePackage(folder: string, version?: string): Uint8Array {
  const files: Zippable = {}
  for (const path of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
    if (path === STARTER || !statSync(join(folder, path)).isFile()) continue
    const [name, content] = [path.replaceAll(sep, '/'), readFileSync(join(folder, path))]
    const field = version && versionFields[name]
    files[name] = field
      ? Buffer.from(JSON.stringify({ ...JSON.parse(content.toString()), [field]: version }, null, 4))
      : content
  }
  return zipSync(files)
}
