import { desktopBridge } from '@/common/desktop-bridge'
import { Question } from '@/kit/Question'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { leaveAnyway } from '@/store/leaving'

/** The desktop program is closed while something isn't saved, or not on its device. A browser asks by itself. */
export default function LeaveQuestion() {
  return (
    <Question
      text={getString('有内容尚未保存，关闭程序后会丢失')}
      answer={getString('退出')}
      onClose={() => void (appStore.isAskedToLeave = false)}
      onConfirm={() => void leaveAnyway(desktopBridge!, appStore)}
    />
  )
}
