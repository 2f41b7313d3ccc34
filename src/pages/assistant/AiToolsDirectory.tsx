/*
 * Renders a row of tabs and, below it, a strip with the cards of the groups next to one another.
 * The caller owns the selection: a click reports a title through onSelect, the new title comes
 * back as `selected`, and a layout effect then scrolls the strip to that group. Groups out of view
 * stay mounted but inert, so the keyboard can't reach their links.
 */
import { useLayoutEffect, useRef } from 'react'
import { tab } from '@/kit/Tabs'
import { useElementSize } from '@/kit/use-element-size'
import { getString } from '@/languages/strings'
import { type AiTool, type AiToolGroup, keyOf } from './ai-tools'
import css from './assistant.module.css'

/**
 * Spreading the name splits it by code points, so a first character outside the basic plane isn't
 * cut in half.
 */
const ToolCard = ({ name, path, text }: AiTool) => (
  <a className={css.tool} href={path} target="_blank" rel="noopener noreferrer">
    <i aria-hidden="true">{[...name][0]}</i>
    <b>{name}</b>
    <span>{getString(keyOf(text), text)}</span>
  </a>
)

const Group = ({ title, children, isShown }: AiToolGroup & { isShown: boolean }) => {
  // A tool without the flag counts as near, since Boolean(undefined) is false.
  const cards = (isAbroaded: boolean) =>
    children.filter(tool => Boolean(tool.isAbroaded) === isAbroaded).map(tool => <ToolCard key={tool.name} {...tool} />)
  const [near, abroad] = [cards(false), cards(true)]
  return (
    <section aria-label={getString(title)} inert={!isShown}>
      <div className={css.tools}>{near}</div>
      {abroad.length > 0 && <hr />}
      <div className={css.tools}>{abroad}</div>
    </section>
  )
}

interface AiToolsDirectoryProps {
  groups: readonly AiToolGroup[]
  selected: string
  onSelect: (title: string) => void
}

/** AI services on the web, group by group. They open in the browser. */
export function AiToolsDirectory({ groups, selected, onSelect }: AiToolsDirectoryProps) {
  const strip = useRef<HTMLDivElement>(null)
  const { width } = useElementSize(strip)
  const last = useRef(selected)
  // A title that no group has gives -1. The browser clamps the negative offset to the first group,
  // yet each group is then inert.
  const index = groups.findIndex(({ title }) => title === selected)
  useLayoutEffect(() => {
    // Only a choice moves; another width leaves it where it is.
    const behavior = last.current === selected ? 'instant' : 'smooth'
    last.current = selected
    // Each group must be as wide as the strip: at a width of 800, index 2 begins at 1600.
    strip.current!.scrollTo({ left: index * width, behavior })
  }, [index, width])
  return (
    <div className={css.directory}>
      <div role="tablist" className={css.groups}>
        {groups.map(({ title }) => (
          <button key={title} {...tab({ isCurrent: title === selected, onClick: () => onSelect(title) })}>
            {getString(title)}
          </button>
        ))}
      </div>
      <div ref={strip} className={css.strip} data-scrolls>
        {groups.map(group => (
          <Group key={group.title} {...group} isShown={group.title === selected} />
        ))}
      </div>
    </div>
  )
}
