import {mapValues} from 'es-toolkit/object/mapValues'
import {pickBy} from 'es-toolkit/object/pickBy'
import {NO_PAGE} from '@/api/design'
import type {DesignDataAnswer, DesignNode, ServiceData} from '@/api/design'
import {RequestError} from '@/api/request'

/** One of a page's trees of nodes. */
export interface DesignPart {
  key: string
  map: Record<string, DesignNode>
  /** Undefined if the part is empty, or if all its nodes are children of others. */
  root?: DesignNode
}

export interface DesignData {
  designData: DesignPart[]
  /** The widgets' data by the ids of their nodes. */
  serviceData: Record<string, ServiceData | undefined>
  /** The ids of nodes whose service data the phone hasn't kept. */
  lacking?: string[]
  page?: DesignDataAnswer['page']
}

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null

/**
 * Leaves out settings of null, which the operator hasn't set. Lists of products are reduced to their length, because
 * the page designer has stored them with the prices of that day.
 */
const settingsOf = (config: object) =>
  mapValues(
    pickBy(config as NonNullable<DesignNode['config']>, (value) => value !== null),
    (value, name) => (name.startsWith('itemList') && Array.isArray(value) ? value.map(() => null) : value),
  )

/** Unreadable settings and children count as missing, and no node is its own child. */
const tidy = ({config, childIds, ...node}: DesignNode): DesignNode => ({
  ...node,
  config: isRecord(config) ? settingsOf(config) : {},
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

/**
 * Reads the backend's answer. With `partKeys`, only these parts count, in this order. Throws if the answer holds no
 * page.
 */
export function formatDesignData(answer: DesignDataAnswer | null, partKeys?: string[]): DesignData {
  const texts = answer?.designData
  if (!texts || !Object.values(texts).some(Boolean)) throw new RequestError(NO_PAGE, '', 200)
  return {
    designData: (partKeys ?? Object.keys(texts)).flatMap((key) => (texts[key] ? [readPart(key, texts[key])] : [])),
    serviceData: pickBy(answer.serviceData ?? {}, (data) => data?._DATA_ != null || !!data?.__ERROR__),
    page: answer.page,
  }
}

/**
 * The parts of a page that the phone may store. The service data are left out, because they may hold prices or personal
 * data.
 */
export const toKept = ({designData, serviceData, page}: DesignData) => ({
  answer: {
    designData: Object.fromEntries(
      designData.map(({key, map, root}) => [key, JSON.stringify([...new Set([root, ...Object.values(map)])])]),
    ),
    page,
  },
  lacking: Object.keys(serviceData),
})

export const fromKept = ({answer, lacking}: ReturnType<typeof toKept>): DesignData => ({
  ...formatDesignData(answer),
  lacking,
})
