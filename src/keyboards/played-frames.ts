/*
 * Plays light frames by keeping the current colours in a ref, which the returned look reads
 * whenever it is called. Since a ref causes no render, each new frame is announced through
 * stateChanged.
 */
import { useEffect, useRef, useState } from 'react'
import type { LightFrame } from '@/device/core/device-state-model'
import { stateChanged } from '@/device/core/subjects'
import { coloursOf } from '@/store/lights/light-editor'
import { shownTimeOf } from '@/store/lights/light-preview'
import type { KeyLook } from './key-look'

/** Gives each key its colour in the frame that it is time for; keys that the frame lacks are dark. */
export function usePlayedFrames(frames: readonly LightFrame[], isAnimated: boolean) {
  const colours = useRef(coloursOf(frames[0]))
  // Kept in state so that the function stays the same one across renders.
  const [look] = useState(() => (_: unknown, code: string): KeyLook => ({ color: colours.current.get(code) ?? 0 }))
  useEffect(() => {
    colours.current = coloursOf(frames[0])
    stateChanged('live')
    if (!isAnimated) return
    let timer: ReturnType<typeof setTimeout>
    const show = (index: number) => {
      colours.current = coloursOf(frames[index])
      stateChanged('live')
      timer = setTimeout(show, shownTimeOf(frames[index]), (index + 1) % frames.length)
    }
    show(0)
    // Only one timer is pending at a time, so clearing the latest ends the chain.
    return () => clearTimeout(timer)
  }, [frames, isAnimated])
  return look
}
