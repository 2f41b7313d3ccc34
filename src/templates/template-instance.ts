import './templates.css'
import { SvgDomUtils, writeStyle } from './svg-dom'

export type ElementTags = SVGElementTagNameMap & { div: HTMLDivElement }
type RoleTags = Record<string, keyof ElementTags>

/** A drawing with one root for each visual state; `id` lists the states and, for each, the elements that code fills in. */
export interface TemplateEntry<State extends string = string, Roles extends RoleTags = RoleTags> {
  type: 'svg' | 'html'
  str: string
  id: Record<State, Roles>
}

export type FigmaWidgetDescriptor = Record<string, TemplateEntry>

export interface TemplateStateGroup<Roles extends RoleTags = RoleTags, Ext = unknown> {
  root?: SVGSVGElement | HTMLDivElement
  id: { [Role in keyof Roles]: ElementTags[Roles[Role]] }
  /** What the widget has worked out for this state. */
  ext: Ext
}

/** A live copy of a template, which shows one state at a time. */
export class SvgTemplateInstance<State extends string = string, Roles extends RoleTags = RoleTags, Ext = unknown> {
  readonly root: SVGSVGElement | HTMLElement
  readonly status = {} as Record<State, TemplateStateGroup<Roles, Ext>>
  readonly arr: TemplateStateGroup<Roles, Ext>[]
  private readonly names: { [Name in State]: Name }

  constructor(makeRoot: () => Element, entry: Omit<TemplateEntry<State, Roles>, 'str'>, parent?: Element) {
    this.root = makeRoot() as SVGSVGElement
    this.root.classList.add(`${entry.type}-template`)
    const states = Object.keys(entry.id) as State[]
    for (const state of states) this.status[state] = this.find(entry, state)
    this.arr = states.map(state => this.status[state])
    this.names = Object.fromEntries(states.map(state => [state, state])) as { [Name in State]: Name }
    parent?.append(this.root)
  }

  /** Attaches to every state what the widget needs to know about its drawing. */
  map<New>(work: (group: TemplateStateGroup<Roles, Ext>) => New): SvgTemplateInstance<State, Roles, New> {
    const mapped = this as unknown as SvgTemplateInstance<State, Roles, New>
    this.arr.forEach((group, i) => (mapped.arr[i].ext = work(group)))
    return mapped
  }

  hideAll(): void {
    for (const { root } of this.arr) if (root) writeStyle(root, 'display', 'none')
  }

  /** Shows the state that `choose` picks from the template's states, and hides the others. */
  show(choose: (names: { [Name in State]: Name }) => State | undefined): TemplateStateGroup<Roles, Ext> | undefined {
    const chosen = this.status[choose(this.names) as State] as TemplateStateGroup<Roles, Ext> | undefined
    for (const { root } of this.arr) if (root && root !== chosen?.root) writeStyle(root, 'display', 'none')
    if (chosen?.root) SvgDomUtils.show(chosen.root)
    return chosen
  }

  dispose(): void {
    this.root.remove()
    this.arr.length = 0
    for (const group of Object.values<TemplateStateGroup<Roles, Ext>>(this.status)) group.id = {} as typeof group.id
  }

  private find(entry: Pick<TemplateEntry<State, Roles>, 'type' | 'id'>, state: State): TemplateStateGroup<Roles, Ext> {
    const kind = entry.type === 'svg' ? 'svg' : 'div'
    const root = this.root.querySelector<SVGSVGElement>(`${kind}[id="${state}"]`) ?? undefined
    const named = Array.from(root?.querySelectorAll('[id^="#"]') ?? [], element => [element.id.slice(1), element])
    const id = Object.fromEntries(named.filter(([name]) => (name as string) in entry.id[state]))
    return { root, id, ext: {} as Ext }
  }
}
