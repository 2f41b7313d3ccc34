/*
 * Turns the state of deviceTurn into a page with a matching text and a button that calls takeOver.
 * It keeps no state of its own: deviceTurn announces each change, and the text follows.
 */
import { useStoreValue } from '@/kit/render-hooks'
import type { TextKey } from '@/languages/strings'
import { deviceTurn, type TurnState } from './device-turn'
import { InvitationPage } from './InvitationPage'
import { WebFooter } from './WebFooter'

/**
 * Record demands a text for every TurnState, so adding a state without one fails to compile.
 */
const texts: Record<TurnState, TextKey> = {
  elsewhere: '设备一次只能由一个标签页设置。您可以在此继续，最后的修改会先写入设备。',
  asking: '正在等待另一个标签页完成修改…',
  refused: '另一个标签页正在向设备写入固件或图片。请等待写入完成后再试；如果该标签页没有响应，请先将其关闭。',
  leaving: '正在完成最后的修改，然后由另一个标签页继续…',
  unknown: '请稍候',
  ours: '请稍候',
}

/** Shown while another tab drives the devices. */
export default function OtherTabPage() {
  const turn = useStoreValue(() => deviceTurn.state)
  return (
    <>
      <InvitationPage
        title="已在另一个标签页中打开"
        text={texts[turn]}
        action={{ text: '在此标签页中继续', run: () => deviceTurn.takeOver() }}
        isWaiting={turn === 'leaving'}
      />
      <WebFooter />
    </>
  )
}
