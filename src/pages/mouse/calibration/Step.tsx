import { TextAround } from '@/kit/TextAround'
import { getString } from '@/languages/strings'
import css from './calibration.module.css'

const DOT = '{dot}'

export const stepsOfCalibration = () => getString('鼠标行程校准_操作步骤').split('\n').filter(Boolean)

/** What there is to do until the marks say that it's done. */
export function stepWithMark() {
  const steps = stepsOfCalibration()
  return steps.find(step => step.includes(DOT)) ?? steps[0]
}

/** A step may show the mark that it speaks of. */
export const Step = ({ text }: { text: string }) => (
  <span>
    <TextAround text={text}>
      <i className={css.dot} />
    </TextAround>
  </span>
)
