/*
 * Draws the form for a new effect and keeps no text itself: values come in as props, and changes
 * go out through callbacks. One large field serves both the description and the user's own
 * program, depending on `isPasting`; its key changes with that switch, so React builds a new field
 * instead of carrying inner state across. The button reflects loading and saving, and a failure
 * appears beneath it.
 */
import { useId } from 'react'
import IconIdea from '~icons/mingcute/bulb-line'
import IconInput from '~icons/mingcute/edit-2-ai-line'
import IconGenerate from '~icons/mingcute/magic-2-line'
import { LimitedField } from '@/kit/LimitedField'
import { ToggleSwitch } from '@/kit/ToggleSwitch'
import { cutName } from '@/kit/work-names'
import { usedIf } from '@/kit/used-if'
import { getString } from '@/languages/strings'
import type { AiEffectState } from '@/store/lights/ai-effect-state'
import css from './ai-effects.module.css'

interface AiCreativeInputFormProps {
  effectName: string
  onEffectNameChange: (name: string) => void
  /**
   * Holds the program text instead while `isPasting` is true, and `onDescriptionChange` then
   * receives program text too.
   */
  description: string
  onDescriptionChange: (text: string) => void
  /** The description is a drawing program. */
  isPasting: boolean
  onPastingChange: (isPasting: boolean) => void
  generationStatus: AiEffectState['status']
  /** A save is under way. */
  isGenerateDisabled?: boolean
  /** Why there is no new effect. */
  failure?: string
  onGenerate: () => void
}

/**
 * These are text keys. A click puts the translated sentence into the description, not the key.
 */
const ideas = ['极光般流动的绿色和紫色渐变', '从键盘中心扩散的蓝色波纹', '忽明忽暗的红色和橙色火焰'] as const

/**
 * Leaves the large field's text as it is, whereas the name field is given `cutName`.
 */
const asTyped = (text: string) => text

function GenerateButton(
  props: Pick<AiCreativeInputFormProps, 'generationStatus' | 'isGenerateDisabled' | 'onGenerate'>,
) {
  const isLoading = props.generationStatus === 'loading'
  // Either state takes the click away and shows the spinner. If both hold, the label speaks of
  // loading, as that is tested first.
  const isWaiting = isLoading || props.isGenerateDisabled
  return (
    <button type="button" className={css.generate} {...usedIf(!isWaiting, props.onGenerate)}>
      {isWaiting ? <i className={css.spinner} /> : <IconGenerate />}
      <span>{getString(isLoading ? 'AI正在构思中...' : props.isGenerateDisabled ? '保存中' : '立即生成灯效')}</span>
    </button>
  )
}

/** Ready descriptions for those who have none. */
const Ideas = ({ onChoose }: { onChoose: (idea: string) => void }) => (
  <section className={css.ideas}>
    <h3>
      <IconIdea />
      {getString('灵感提示')}
    </h3>
    {ideas.map(idea => (
      <button key={idea} type="button" onClick={() => onChoose(getString(idea))}>
        {getString(idea)}
      </button>
    ))}
  </section>
)

/** Takes the name of an effect and what it shall look like. */
export function AiCreativeInputForm({ isPasting, ...props }: AiCreativeInputFormProps) {
  // Links the alert to the field as its mistake, but only when the description is blank. A failure
  // with text in the field is still shown, without marking the field.
  const failureId = useId()
  // What the service has to say is no mistake of the user.
  const isMissing = props.failure !== undefined && !props.description.trim()
  // Choosing an idea replaces the text in the large field, which would overwrite a pasted program
  // or change the description during a generation.
  const hasIdeas = props.generationStatus !== 'loading' && !isPasting
  return (
    <div className={css.form}>
      <h2>
        <IconInput />
        {getString('创意输入')}
      </h2>
      <LimitedField
        label={getString('灯效名称')}
        placeholder={getString('例如：赛博霓虹、深海之光......')}
        value={props.effectName}
        fit={cutName}
        onChange={props.onEffectNameChange}
      />
      <LimitedField
        key={`${isPasting}`}
        label={getString(isPasting ? '绘图程序' : '灵感描述')}
        placeholder={getString(
          isPasting
            ? '在此粘贴 JavaScript 灯效程序'
            : '描述你想要的灯效,例如:创建一个像极光一样流动的绿色和紫色渐变波浪效果......',
        )}
        value={props.description}
        fit={asTyped}
        onChange={props.onDescriptionChange}
        isMultiline
        mistakeId={isMissing ? failureId : undefined}
      />
      <div className={css.switch}>
        {getString('使用自己的绘图程序')}
        <ToggleSwitch value={isPasting} label={getString('使用自己的绘图程序')} onChange={props.onPastingChange} />
      </div>
      <GenerateButton {...props} />
      {props.failure && (
        <p id={failureId} role="alert" className={css.failure}>
          {props.failure}
        </p>
      )}
      {hasIdeas && <Ideas onChoose={props.onDescriptionChange} />}
    </div>
  )
}
