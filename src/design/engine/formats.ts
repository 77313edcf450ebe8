import type {DesignDataAnswer, DesignNode, ServiceData} from '@/api/design'

/** One tree of nodes. */
export interface DesignPart {
  key: string
  /** By id. */
  map: Record<string, DesignNode>
  /** None if the part is empty, or all its nodes are children of others. */
  root?: DesignNode
}

export interface DesignData {
  /** In the order in which they are drawn. */
  designData: DesignPart[]
  /** By node. */
  serviceData: Record<string, ServiceData | undefined>
  page?: DesignDataAnswer['page']
}

const isRecord = (value: unknown) => typeof value === 'object' && value !== null

/** What is unreadable in a node counts as missing, and no node is its own child. */
const tidy = ({config, childIds, ...node}: DesignNode): DesignNode => ({
  ...node,
  config: isRecord(config) ? config : {},
  childIds: Array.isArray(childIds) ? childIds.filter((id) => id !== node.id) : [],
})

function readPart(key: string, text: string): DesignPart {
  const nodes = (JSON.parse(text) as DesignNode[]).filter(isRecord).map(tidy)
  const children = new Set(nodes.flatMap(({childIds}) => childIds))
  return {
    key,
    map: Object.fromEntries(nodes.map((node) => [node.id, node])),
    root: nodes.find(({id}) => !children.has(id)),
  }
}

/** With `partKeys` only these parts count, in this order. Throws for an answer that is no page. */
export function formatDesignData(answer: DesignDataAnswer | null, partKeys?: string[]): DesignData {
  const texts = answer?.designData
  if (!texts) throw new Error('The answer holds no page')
  return {
    designData: (partKeys ?? Object.keys(texts)).flatMap((key) => (texts[key] ? [readPart(key, texts[key])] : [])),
    serviceData: answer.serviceData ?? {},
    page: answer.page,
  }
}
