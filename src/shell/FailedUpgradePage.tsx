import { InvitationPage } from './InvitationPage'

/** The device may be plugged in all the time, and answers only once it was without power. */
export default function FailedUpgradePage() {
  return <InvitationPage title="固件升级未完成" text="固件升级失败!(升级失败请插拔重试)" isWaiting={false} />
}
