import { appStore } from '@/store/app-store'
import { InvitationPage } from './InvitationPage'

/** The device may be plugged in all the time, and answers only once it was without power. */
export default function FailedUpgradePage() {
  const missed = Object.values(appStore.deviceDic).find(({ 设备升级 }) => 设备升级.isMissed)
  const text = missed?.设备升级.state.errMsg || '固件升级失败!(升级失败请插拔重试)'
  return <InvitationPage title="固件升级未完成" text={text} isWaiting={false} />
}
