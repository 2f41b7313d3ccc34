import { contextBridge, ipcRenderer } from 'electron'
import type { DesktopBridge } from '@/common/desktop-bridge'

/** All that the page can reach outside of itself. The main process checks what comes this way. */
const bridge: DesktopBridge = {
  invoke: (channel, ...payload) => ipcRenderer.invoke(channel, ...payload),
  send: (channel, payload) => ipcRenderer.send(channel, payload),
  on: (event: string, listener: (payload: never) => void) =>
    void ipcRenderer.on(event, (_, payload) => listener(payload as never)),
}

contextBridge.exposeInMainWorld('desktopBridge', bridge)
