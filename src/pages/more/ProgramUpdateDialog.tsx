import { ModalShell } from '@/kit/ModalShell'
import { ProgressRing } from '@/kit/ProgressRing'
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import css from './MorePage.module.css'

/**
 * Lies over the whole program while it is replaced, whatever device comes or goes: no firmware may be written meanwhile,
 * and once the files are new the old page can't load what it lacks. So this has all its texts from the beginning.
 */
export default function ProgramUpdateDialog() {
  const progress = useStoreValue(store => store.programUpdate ?? 0)
  const percent = Math.floor(progress * 100)
  return (
    <ModalShell title={getString('正在更新程序')}>
      <div className={css.update}>
        <ProgressRing progress={percent} size={96} strokeWidth={8} />
        <strong>{`${percent}%`}</strong>
      </div>
      <p role="status">{getString(progress === 1 ? '驱动升级成功将自动重启' : '正在更新程序_提示文本')}</p>
    </ModalShell>
  )
}
