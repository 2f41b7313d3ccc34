import { getString } from '@/languages/strings'

/** A browser shows no boot loader to a page: what waits there can't even be chosen. */
export default function InterruptedUpgradeHint() {
  return <li>{getString('固件升级曾中断。如果设备无法使用，请改用驱动支持（IOT）连接，即可恢复设备')}</li>
}
