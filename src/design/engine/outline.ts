import type {DesignNode, ServiceData} from '@/api/design'
import type {DesignData, DesignPart} from './formats'
import type {Registry, Widget} from './widgets'

/**
 * A node that can be drawn. The page's widgets are counted from the top, and the node holds those from `first` until
 * `end`.
 */
export type Branch = {node: DesignNode; first: number; end: number} & (
  | {Widget: Widget; fillsScreen: boolean; serviceDatas: ServiceData}
  | {children: Branch[]}
)

const NO_DATA: ServiceData = {}

/** Stands for a widget whose data haven't come yet. The page doesn't grow past it, so nothing below has to move. */
const Awaited: Widget = Object.assign(() => null, {isLoaded: () => false, preload: () => new Promise<void>(() => {})})

/**
 * The nodes and widgets that a page draws. Children that don't exist, repeated nodes and widgets that the app lacks are
 * left out. A widget waits for the data that it lacks, unless their request has failed.
 */
export function outlineOf(
  {designData, serviceData, lacking = []}: DesignData,
  {componentsMap, componentOptionsMap}: Registry,
  hasFailed: boolean,
) {
  const widgets: Widget[] = []
  const nodes: DesignNode[] = []
  const visited = new Set<DesignNode>()
  const needOf = ({path = ''}: DesignNode) => componentOptionsMap[path]?.page

  function visit(node: DesignNode | undefined, map: DesignPart['map']): Branch[] {
    if (!node || visited.has(node)) return []
    visited.add(node)
    const first = widgets.length
    if (node.type === 'container') {
      const children = (node.childIds ?? []).flatMap((id) => visit(map[id], map))
      return [{node, first, end: widgets.length, children}]
    }
    const Widget = componentsMap[node.path ?? '']
    if (!Widget) {
      console.warn(`not found component: ${node.path}!`)
      return []
    }
    const shown = lacking.includes(node.id) && !hasFailed ? Awaited : Widget
    const serviceDatas = serviceData[node.id] ?? NO_DATA
    const end = widgets.push(shown)
    nodes.push(node)
    return [{node, first, end, Widget: shown, fillsScreen: needOf(node) === 'fixed', serviceDatas}]
  }

  const parts = designData.flatMap(({root, map}) => visit(root, map))
  const needs = parts.flatMap((part) => ('children' in part ? part.children : [part])).map(({node}) => needOf(node))
  return {parts, widgets, nodes, isFixed: needs.findLast(Boolean) === 'fixed'}
}

export type Outline = ReturnType<typeof outlineOf>
