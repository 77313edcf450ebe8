import type {DesignNode} from '@/api/design'
import type {DesignData, DesignPart} from './formats'
import type {Registry, Widget} from './widgets'

/** A node that can be drawn. The page's widgets are counted from the top: it holds those from `first` until `end`. */
export type Branch = {node: DesignNode; first: number; end: number} & (
  | {Widget: Widget; fillsScreen: boolean}
  | {children: Branch[]}
)

/** What a page draws. A child that doesn't exist, a node met before and a widget that the app lacks are left out. */
export function outlineOf({designData}: DesignData, {componentsMap, componentOptionsMap}: Registry) {
  const widgets: Widget[] = []
  const met = new Set<DesignNode>()
  const needOf = ({path = ''}: DesignNode) => componentOptionsMap[path]?.page

  function follow(node: DesignNode | undefined, map: DesignPart['map']): Branch[] {
    if (!node || met.has(node)) return []
    met.add(node)
    const first = widgets.length
    if (node.type === 'container') {
      const children = (node.childIds ?? []).flatMap((id) => follow(map[id], map))
      return [{node, first, end: widgets.length, children}]
    }
    const Widget = componentsMap[node.path ?? '']
    if (!Widget) {
      console.warn(`not found component: ${node.path}!`)
      return []
    }
    return [{node, first, end: widgets.push(Widget), Widget, fillsScreen: needOf(node) === 'fixed'}]
  }

  const parts = designData.flatMap(({root, map}) => follow(root, map))
  const needs = parts.flatMap((part) => ('children' in part ? part.children : [part])).map(({node}) => needOf(node))
  return {parts, widgets, isFixed: needs.findLast(Boolean) === 'fixed'}
}

export type Outline = ReturnType<typeof outlineOf>
