/*
 * Lets the user choose what paints, load a picture file and work on frames. BoardTools keeps the
 * current tool and the open panel in its own state, while the pen, its colour and the frames
 * belong to the drawing board in the store. The frame tools are driven by one table that pairs an
 * action with the condition for it. Choosing a tool ends in setPen, so that the board paints with
 * the colour that goes with it.
 */
import { type ChangeEvent, useLayoutEffect, useRef, useState } from 'react'
import { numToUiColor } from '@/device/codec/colours'
import { stateChanged, tell } from '@/device/core/subjects'
import { SpecialKeyCell } from '@/keyboards/SpecialKeyCell'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { chosenColour } from '@/kit/ColorSwatchButton'
import { HelpButton } from '@/kit/HelpButton'
import { useStoreReference, useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import { type AppStore, appStore } from '@/store/app-store'
import { file2Canvas } from '@/store/screen/board-files'
import { type DrawingBoard, drawingBoardOf } from '@/store/screen/drawing-board'
import { boardToolIcons } from '@/templates/board-tool-icons'
import { frameToolIcons } from '@/templates/frame-tool-icons'
import { BrushTool } from './BrushTool'
import css from './tools.module.css'

/**
 * A false result means that no frame was added, and the message then names the limit.
 */
function addFrame(board: DrawingBoard): void {
  if (!board.addFrame()) tell('error', '帧数超过最大限制({count})', { count: board.maxFrameCount })
}

/** Receivers have neither slots for pictures nor a cable. */
function helpFor(store: AppStore): string {
  const text = getString('弹窗_屏幕设置画板提示文本')
  // Other types get the general text alone; a keyboard gets three texts joined by line breaks.
  if (store.getCurrentDevice().deviceType.type !== 'keyboard') return text
  const ofKeyboards = ['图片写入所选的位置。', '键盘通过2.4G或蓝牙连接时无法写入图片，请使用数据线连接。'] as const
  return [text, ...ofKeyboards.map(line => getString(line))].join('\n')
}

const always = () => true

/**
 * satisfies checks the entries and types their board, yet keeps the exact names for FrameToolName.
 * Their order is also the order of the cells. With one frame left 减帧 is closed, so it cannot
 * remove the last one; at index 0 复制上一帧 is closed, as no frame comes before it.
 */
const frameTools = {
  加帧: { act: addFrame, isUsable: always },
  减帧: { act: board => board.reduceFrame(), isUsable: board => board.frames.length > 1 },
  复制上一帧: { act: board => board.copyPrevious(), isUsable: board => board.currentIndex > 0 },
  撤回: { act: board => board.undo(), isUsable: board => board.canUndo },
  恢复: { act: board => board.redo(), isUsable: board => board.canRedo },
  清空当前帧: { act: board => board.clearCurrentFrame(), isUsable: always },
  删除所有帧: { act: board => board.cleanAll(), isUsable: always },
} satisfies Record<string, { act: (board: DrawingBoard) => void; isUsable: (board: DrawingBoard) => boolean }>

type FrameToolName = keyof typeof frameTools

function FrameTool({ name }: { name: FrameToolName }) {
  const { act, isUsable } = frameTools[name]
  // Decided from the board in the store, while a click fetches the board again and acts on the one
  // in use then.
  const isEnabled = useStoreValue(store => isUsable(drawingBoardOf(store)))
  return (
    <SpecialKeyCell
      type={name}
      icon={frameToolIcons[name]}
      disabled={!isEnabled}
      onClick={() => act(drawingBoardOf(appStore))}
    />
  )
}

async function takeFile(file: File): Promise<void> {
  // Stays true until the finally block, which also runs for a file that cannot be read. Such an
  // error ends in the console and in a message, so the caller need not wait for the promise or
  // catch anything from reading the file.
  appStore.isLoading = true
  try {
    await file2Canvas(drawingBoardOf(appStore), file)
  } catch (error) {
    console.error(error)
    tell('error', '无法识别该GIF图请重新上传')
  } finally {
    appStore.isLoading = false
    stateChanged()
  }
}

function PhotoTool() {
  const chooser = useRef<HTMLInputElement>(null)
  const take = ({ target }: ChangeEvent<HTMLInputElement>) => {
    // Read before the value is emptied, because that empties the list of files too.
    const file = target.files?.[0]
    // Else nothing happens when a file is chosen once more.
    target.value = ''
    if (file) void takeFile(file)
  }
  return (
    <>
      <input ref={chooser} type="file" accept="image/*" hidden onChange={take} />
      <SpecialKeyCell type="选择照片" icon={boardToolIcons.选择照片} onClick={() => chooser.current!.click()} />
    </>
  )
}

/** Not black, as the frames begin: what was rubbed out stays a part of the picture. */
const ERASER = 0x000001

type Tool = '画笔' | '橡皮擦' | '画笔颜色'

/** What paints, and what can be done with pictures and frames. */
export function BoardTools() {
  // The current tool and the open panel are kept apart, since a panel can close while its tool
  // stays in use.
  const [tool, setTool] = useState<Tool>('画笔')
  const [open, setOpen] = useState<Tool>()
  const board = useStoreReference(drawingBoardOf)
  const colour = useStoreValue(store => drawingBoardOf(store).penColour)
  // The eraser may have been in use when the page was left.
  useLayoutEffect(() => board.setPen({ color: board.penColour }), [])
  // A second click on an open tool closes its panel and keeps the tool: with 画笔 open, open becomes
  // undefined and tool stays 画笔. Without a colour given, the pen's own is used, which is how
  // leaving the eraser brings it back.
  const choose = (next: Tool, color = colour) => {
    board.setPen({ color })
    setTool(next)
    setOpen(open === next ? undefined : next)
  }
  // For 画笔 the colour is undefined, so the default of choose applies; the eraser passes ERASER.
  const brush = (name: '画笔' | '橡皮擦', color?: number) => (
    <BrushTool
      name={name}
      isCurrent={tool === name}
      isOpen={open === name}
      onClick={() => choose(name, color)}
      onClose={() => setOpen(undefined)}
    />
  )
  // The colour field is no button, so choices has to name it for the group. A click on it selects
  // 画笔颜色 with the pen's own colour and so ends erasing before mixColour takes a new one.
  return (
    <ChoiceGroup role="toolbar" label={getString('工具')} className={css.tools} choices="button, [type=color]">
      {brush('画笔')}
      {brush('橡皮擦', ERASER)}
      <label className={css.colour} data-current={tool === '画笔颜色'}>
        <input
          type="color"
          value={numToUiColor(colour)}
          onClick={() => choose('画笔颜色')}
          onChange={event => board.mixColour(chosenColour(event))}
        />
        {getString('画笔颜色')}
      </label>
      <PhotoTool />
      {(Object.keys(frameTools) as FrameToolName[]).map(name => (
        <FrameTool key={name} name={name} />
      ))}
      <div className={css.help}>
        <HelpButton text={useStoreValue(helpFor)} width={280} />
      </div>
    </ChoiceGroup>
  )
}
