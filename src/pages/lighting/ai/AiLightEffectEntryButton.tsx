/*
 * Offers the button that opens the AI effect panel and, beneath it, a bubble once an effect is
 * ready. Both lead to `openPanel`, which sets the open flag in the store and plays the page's own
 * drawing; `closePanel` undoes both. Mounting the button also starts the migration of AI works to
 * the light store.
 */
import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react'
import { createPortal } from 'react-dom'
import IconAi from '~icons/mingcute/ai-line'
import { fetchedDialog } from '@/kit/fetched'
import { useRenderTicker, useStoreValue } from '@/kit/render-hooks'
import { placeTooltip } from '@/kit/tooltip-place'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { previewLightEffectAnimation, stopPreviewLightEffectAnimation } from '@/store/lights/light-preview'
import { migrateAiWorksToLightStore } from '@/store/works/ai-works'
import { writeStyle } from '@/templates/svg-dom'
import { currentEffect } from './ai-effects'
import css from './entry-button.module.css'

/**
 * The import sits inside a function, so the panel's code is not loaded along with the button.
 */
const AiLightEffectPanel = fetchedDialog(() => import('./AiLightEffectPanel'))

/** The drawing on the page behind the panel plays meanwhile. */
function openPanel(): void {
  appStore.isAiEffectPanelOpen = true
  // Opening counts as having seen the news, so the bubble does not return when the panel closes.
  appStore.state_aiLightEffect.isAnnounced = false
  const editor = appStore.state_lightCustomizationPage
  // An empty drawing has nothing to play, and the panel opens all the same.
  if (!editor.totalFrames.length) return
  editor.currentIndex = 0
  void previewLightEffectAnimation(appStore, true)
}

function closePanel(): void {
  appStore.isAiEffectPanelOpen = false
  stopPreviewLightEffectAnimation(appStore)
}

/** Tells under the button that an effect is ready. */
function ResultBubble({ button }: { button: RefObject<HTMLElement | null> }) {
  const ref = useRef<HTMLDivElement>(null)
  useRenderTicker()
  // Without a dependency list this runs after every render, so the place follows the button and
  // the text size. A layout effect runs before the browser paints, so the bubble is not seen in a
  // wrong spot first.
  useLayoutEffect(() => {
    const { offsetWidth: width, offsetHeight: height } = ref.current!
    const view = { width: window.innerWidth, height: window.innerHeight }
    const place = placeTooltip('bottom', button.current!.getBoundingClientRect(), { width, height }, view)
    for (const [name, value] of Object.entries(place)) writeStyle(ref.current!, `--${name}`, `${value}px`)
  })
  // Drawn into the body, so ancestors of the button can't clip it.
  return createPortal(
    <div ref={ref} role="status" className={css.bubble}>
      {getString('AI 灯效已生成完成，点击查看预览。')}
      <button type="button" onClick={openPanel}>
        {getString('打开 AI 灯效')}
      </button>
    </div>,
    document.body,
  )
}

/** Opens the panel that makes effects from a description. */
export function AiLightEffectEntryButton() {
  const button = useRef<HTMLButtonElement>(null)
  const isOpen = useStoreValue(store => store.isAiEffectPanelOpen)
  // The flag alone is not enough: there must also be an effect to show.
  const isAnnounced = useStoreValue(
    store => store.state_aiLightEffect.isAnnounced && currentEffect(store) !== undefined,
  )
  useEffect(() => {
    void migrateAiWorksToLightStore(appStore)
    // Leaving the page with the panel open must also clear the flag and stop the preview, since
    // both live outside this component.
    return () => void (appStore.isAiEffectPanelOpen && closePanel())
  }, [])
  return (
    <>
      <button ref={button} type="button" className={css.entry} aria-label={getString('AI灯效')} onClick={openPanel}>
        <span>{getString('AI灯效')}</span>
        <IconAi />
      </button>
      {isAnnounced && !isOpen && <ResultBubble button={button} />}
      {isOpen && <AiLightEffectPanel onClose={closePanel} />}
    </>
  )
}
