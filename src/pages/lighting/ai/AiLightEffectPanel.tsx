/*
 * Puts three parts side by side: the form, the result and the saved works. They share no props;
 * each reads `state_aiLightEffect` from the store, so what the form starts through `makeEffect`
 * shows up in the result by way of the store. Applying frames, whether fresh or saved, goes
 * through `applyAiFramesToLightPage` in both places.
 */
import { useState } from 'react'
import { ModalShell } from '@/kit/ModalShell'
import { useStoreReference, useStoreValue } from '@/kit/render-hooks'
import { useDeletion } from '@/kit/use-deletion'
import { useWorks } from '@/kit/use-works'
import { getString, joined } from '@/languages/strings'
import { appStore, type AppStore } from '@/store/app-store'
import { isMovingPictures } from '@/store/lights/light-support'
import { progressOfLights } from '@/store/lights/light-writes'
import { deleteAiEffect, savedAiEffects } from '@/store/works/ai-works'
import css from './ai-effects.module.css'
import { applyAiFramesToLightPage, currentEffect, failureOf, makeEffect, saveAiLightEffect } from './ai-effects'
import { AiCreativeInputForm } from './AiCreativeInputForm'
import { AiResultView } from './AiResultView'
import { AiWorksList } from './AiWorksList'

/**
 * The store's own object, not a copy: assigning to its fields changes the store.
 */
const effect = appStore.state_aiLightEffect

/** All but the effect itself, which is too large to compare. */
const states = ({ state_aiLightEffect: { result: _, ...state } }: AppStore) => state

/** A text and what takes the next one. Drawn from the store, it came too late for the cursor and for input methods. */
function useTypedText(name: 'effectName' | 'description' | 'program'): [string, (text: string) => void] {
  // The store is read just once, on mounting, so a reopened panel shows the earlier text. A later
  // change to the store from elsewhere does not reach the field.
  const [text, setText] = useState(effect[name])
  const take = (text: string) => {
    // `makeEffect` is handed only the store, so the typed text has to be there as well as in the
    // local state.
    effect[name] = text
    setText(text)
  }
  return [text, take]
}

function Form() {
  const state = useStoreValue(states)
  const failure = failureOf(state)
  const [name, takeName] = useTypedText('effectName')
  // Description and program are held apart, so switching `isPasting` back and forth loses neither.
  const [description, takeDescription] = useTypedText('description')
  const [program, takeProgram] = useTypedText('program')
  return (
    <div className={css.input}>
      <AiCreativeInputForm
        effectName={name}
        onEffectNameChange={takeName}
        description={state.isPasting ? program : description}
        onDescriptionChange={state.isPasting ? takeProgram : takeDescription}
        isPasting={state.isPasting}
        onPastingChange={isPasting => void (effect.isPasting = isPasting)}
        generationStatus={state.status}
        isGenerateDisabled={state.isSaving}
        failure={failure && joined(...failure.map(part => getString(part)))}
        onGenerate={() => void makeEffect(appStore)}
      />
    </div>
  )
}

function Result() {
  // Fetched by reference and apart from `states`, which leaves the frames out because of their
  // size.
  const frames = useStoreReference(currentEffect)
  const { isStreaming, isPlaying, isSaving, failure } = useStoreValue(states)
  // Blocks the preview while moving pictures are being written. Saving is blocked by `isSaving`
  // alone, so one can go on during the other.
  const isWriting = useStoreValue(isMovingPictures)
  const writeProgress = useStoreValue(progressOfLights)
  return (
    <AiResultView
      frames={frames}
      isStreaming={isStreaming}
      hasFailed={failure !== undefined}
      isPlaying={isPlaying}
      onViewGeneratedEffect={() => void (effect.isPlaying = false)}
      onPreview={() => applyAiFramesToLightPage(appStore, frames!)}
      onSave={() => void saveAiLightEffect(appStore)}
      isPreviewDisabled={isWriting}
      isSaveDisabled={isSaving}
      writeProgress={writeProgress}
    />
  )
}

function Works() {
  // `works` may be missing when they can't be read; the list then shows a failure text instead of
  // cards.
  const { works, isLoading, remove } = useWorks(
    'light',
    () => savedAiEffects(appStore),
    work => deleteAiEffect(appStore, work),
  )
  // A click on delete only asks. `remove` is handed to `useDeletion`, whose dialog is drawn beside
  // the list.
  const { askToDelete, deletionDialog } = useDeletion(remove)
  const isSaving = useStoreValue(store => store.state_aiLightEffect.isSaving)
  const isWriting = useStoreValue(isMovingPictures)
  // Both assertions rest on the id coming from a card, and cards are drawn from these same
  // `works`.
  const find = (id: string) => works!.find(work => work.id === id)!
  return (
    <>
      <AiWorksList
        works={works}
        isLoading={isLoading}
        isSaving={isSaving}
        isWriting={isWriting}
        onEnable={id => applyAiFramesToLightPage(appStore, find(id).frames)}
        onDelete={id => askToDelete(find(id))}
      />
      {deletionDialog}
    </>
  )
}

/** Makes light effects from a description, over the light page. */
export default function AiLightEffectPanel({ onClose }: { onClose: () => void }) {
  return (
    <ModalShell title={getString('AI灯效')} onClose={onClose} style={{ padding: '20px 28px 24px' }}>
      <div className={css.panel}>
        <Form />
        <Result />
        <Works />
      </div>
    </ModalShell>
  )
}
