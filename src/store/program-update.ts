import { editionConfig } from '@/device/catalog/edition'
import type { DesktopBridge, UpdateOutcome } from '@/common/desktop-bridge'
import { logged } from '@/common/logged'
import { platformInfo } from '@/common/platform-info'
import { messageSubject, stateChanged, type UserMessage } from '@/device/core/subjects'
import { isVersionNewer, versions } from '@/common/versions'
import { sleep } from '@/common/waiting'
import type { ShownText, TextKey } from '@/languages/strings'
import type { AppStore } from './app-store'
import type { CloudResult } from './cloud/cloud-request'
import { type ApplicationEntry, getAppVersion, getIotVersion, type IotEntry, upgradeSoftware } from './cloud/versions'
import { leave } from './leaving'
import { isUpgrading } from './unsaved'

export interface ProgramUpdate {
  application: ApplicationEntry
  /** Newer driver support comes along with a newer program. */
  iot?: IotEntry
}

/** Versions from here on are offered only to editions that ask for them. */
const LAST_COMMON_MAJOR = 100

const RESTART_DELAY = 3000

const error = (message: ShownText): UserMessage => ({ type: 'error', message })
const writesFirmware = error('正在写入固件，请等待完成后再更新')
const upToDate: UserMessage = { type: 'info', message: '当前驱动版本为最新无需升级' }

const system = () => (platformInfo.platform === 'mac' ? 'mac' : 'win')

export const installedIotVersion = () => (system() === 'mac' ? versions.IOTMacVersion : versions.IOTVersion)

const digitsIn = (text: string) => Number(text.replace(/\D/g, ''))

/** The server has nothing for this edition, as opposed to a server that did not answer. */
const saysNothing = (reply: CloudResult<unknown>) => reply.errCode !== 0 && reply.code !== undefined

/** What the program can be brought up to, or what its user is told instead. */
export async function findProgramUpdate(store: AppStore, bridge: DesktopBridge): Promise<ProgramUpdate | UserMessage> {
  if (isUpgrading(store)) return writesFirmware
  if (system() === 'mac' && !(await bridge.invoke('application-path')).includes('/Applications/')) {
    return error('驱动未拖到Applications目录下无法进行更新')
  }
  const reply = await getAppVersion(editionConfig.currentCompany)
  if (reply.errCode) return saysNothing(reply) ? upToDate : error(reply.errMsg)
  const { version_str = '', lowest_version_str = '', file_path } = reply.data ?? {}
  const major = Number(/\d+/.exec(version_str.trim().split('.')[0])?.[0] ?? 0)
  if (major > LAST_COMMON_MAJOR && !store.companyConfig.takesVersionsAbove100) return upToDate
  if (isVersionNewer(lowest_version_str, versions.APPVersion)) {
    return { type: 'warning', message: '当前驱动过低无法进行更新' }
  }
  if (!isVersionNewer(version_str, versions.APPVersion)) return upToDate
  if (!file_path) return error('获取不到版本')
  return { application: reply.data, iot: await findIotUpdate() }
}

async function findIotUpdate(): Promise<IotEntry | undefined> {
  const reply = await getIotVersion(system())
  if (reply.errCode || !reply.data?.file_path) return undefined
  return digitsIn(reply.data.iot_driver_version_str) > Number(installedIotVersion()) ? reply.data : undefined
}

const problems: Record<Exclude<UpdateOutcome, 'installed'>, TextKey> = {
  'no-key': '此版本不支持自动更新',
  unreachable: '升级失败无法获取升级数据',
  forged: '更新失败：更新包的签名无效，可能已被篡改',
  'other-edition': '更新失败：更新包属于其他版本的程序',
  older: '当前驱动版本为最新无需升级',
  damaged: '更新失败：更新包已损坏',
  'no-space': '更新失败：磁盘空间不足',
  'read-only': '更新失败：没有写入程序文件夹的权限',
  'in-use': '更新失败：程序文件正被其他程序占用',
}

/** Answers what went wrong; without a word the new version is in place. */
async function upgradeApplication(
  { application, iot }: ProgramUpdate,
  onProgress: (share: number) => void,
): Promise<TextKey | undefined> {
  sessionStorage.setItem('appUpPath', application.file_path)
  const outcome = await upgradeSoftware(application, iot, onProgress).catch(logged<UpdateOutcome>('unreachable'))
  return outcome === 'installed' ? undefined : problems[outcome]
}

/** Replaces the program and starts it anew, or tells why the old one stays. Firmware may be on its way by now. */
export async function installUpdate(store: AppStore, bridge: DesktopBridge, update: ProgramUpdate): Promise<void> {
  if (isUpgrading(store)) return messageSubject.next(writesFirmware)
  const show = (progress?: number) => {
    store.programUpdate = progress
    stateChanged()
  }
  show(0)
  const problem = await upgradeApplication(update, show)
  if (problem) {
    show()
    return messageSubject.next(error(problem))
  }
  await sleep(RESTART_DELAY)
  await leave(bridge, store, 'relaunch-application')
}

/** Whether the maker has newer driver support than what came with the program. */
export async function checkIotDriverVersion(store: AppStore): Promise<UserMessage | undefined> {
  const reply = await getIotVersion(system())
  if (reply.errCode && !saysNothing(reply)) return error(reply.errMsg)
  const offered = reply.errCode === 0 && reply.data?.iot_driver_version_str
  if (!offered) return error('获取不到版本')
  const [local, server] = [installedIotVersion(), offered].map(text => Number(text.replace('v', '')))
  if (local >= server) return { type: 'info', message: '当前IOT版本为最新无需升级' }
  if (!(local < server)) return undefined
  store.iotPromptType = '版本低'
  store.showDownloadIotPrompt = true
  stateChanged()
  return undefined
}
