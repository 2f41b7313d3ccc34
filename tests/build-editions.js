import { spawn } from 'node:child_process'
import { once } from 'node:events'

const vite = 'node_modules/vite/bin/vite.js'

/** This build's own edition, and the one with every page, side by side. */
const builds = [[], ['--mode', 'Full']].map(edition =>
  once(spawn(process.execPath, [vite, 'build', '--logLevel=warn', ...edition], { stdio: 'inherit' }), 'exit'),
)
const codes = (await Promise.all(builds)).map(([code]) => code)
process.exit(codes.find(Boolean) ?? 0)
