import { createServer } from 'vite'

// The simulator is run from its sources, as the page is: nothing has to be built before it opens.
const sources = await createServer({
  appType: 'custom',
  logLevel: 'error',
  server: { middlewareMode: true, ws: false, watch: null },
})
await sources.ssrLoadModule('/src/simulator/dev-server.ts')
