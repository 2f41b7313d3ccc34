import type { TextKey } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { InvitationPage } from './InvitationPage'

/** Nothing has failed here, as far as anybody knows. */
const notBack: TextKey = '固件已写入，但设备没有重新连接，请插拔设备'

const isNotBack = () => Object.values(appStore.deviceDic).some(({ 设备升级 }) => 设备升级.state.errMsg === notBack)

/** The device may be plugged in all the time, and answers only once it was without power. */
export default function FailedUpgradePage() {
  const text = isNotBack() ? notBack : '固件升级失败!(升级失败请插拔重试)'
  return <InvitationPage title="固件升级未完成" text={text} isWaiting={false} />
}
