import { type FigmaWidgetDescriptor, SvgTemplateInstance, type TemplateEntry } from './template-instance'

let definitions = 0

const firstElement = (markup: string) => {
  const scratch = document.createElement('template')
  scratch.innerHTML = markup
  const element = scratch.content.firstElementChild
  // A template's content has a document of its own, from which every copy would have to move into the page's.
  return element ? document.adoptNode(element) : undefined
}

/**
 * Copies of a template for one page. Gradients, clips and filters are found by id in the whole document, so a
 * drawing that has some gets fresh ids in every copy.
 */
export function templateCloneSource<Entry extends TemplateEntry>(entry: Entry) {
  const hasDefinitions = entry.str.includes('url(#__id__')
  let original: Element | undefined
  const cloneNode = (): Element | undefined => {
    if (!hasDefinitions) return (original ??= firstElement(entry.str))?.cloneNode(true) as Element | undefined
    const fresh: Record<string, string> = {}
    return firstElement(entry.str.replace(/__id__\d+/g, id => (fresh[id] ??= `__def__${definitions++}`)))
  }
  return { htmlStr: entry.str, componentInfo: entry, cloneNode }
}

type InstanceOf<Entry> =
  Entry extends TemplateEntry<infer State, infer Roles> ? SvgTemplateInstance<State, Roles> : never

/** For each template a function that puts a new instance into a container. */
export function loadFigmaTemplate<Descriptor extends FigmaWidgetDescriptor>(descriptor: Descriptor) {
  const factories = Object.entries(descriptor).map(([name, entry]) => {
    const source = templateCloneSource(entry)
    return [name, (container: Element) => new SvgTemplateInstance(() => source.cloneNode()!, entry, container)]
  })
  return Object.fromEntries(factories) as {
    [Name in keyof Descriptor]: (container: Element) => InstanceOf<Descriptor[Name]>
  }
}
