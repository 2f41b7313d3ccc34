import { SectionTitle } from '@/kit/Texts'
import { getString } from '@/languages/strings'
import { FactoryReset } from './FactoryReset'
import css from './MorePage.module.css'

/** What concerns a mouse as a whole; its other settings have pages of their own. */
export const MouseSettings = () => (
  <section className={css.card}>
    <SectionTitle text={getString('鼠标')} />
    <FactoryReset hint="恢复鼠标出厂设置说明" question="恢复鼠标出厂设置提示文本" />
  </section>
)
