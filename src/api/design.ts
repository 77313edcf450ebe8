import {get} from './endpoint'

/** A page of a design site. */
export interface DesignPageInfo {
  /** May be a pattern: "/activity/:id". */
  path?: string
  layout?: string
  /** It answers the path "/" too. */
  isIndex?: boolean
}

/** A node's looks as the page designer writes them: `{marginTop: '12px'}`. */
export type NodeStyles = Record<string, string | number | undefined>

export interface DesignNode {
  id: string
  type: 'container' | 'component'
  /** A component's widget: "design/goods". */
  path?: string
  /** The settings, which each widget names for itself. */
  config?: {__styles?: NodeStyles} & Record<string, unknown>
  childIds?: string[]
}

/** What the backend has prepared for a node, or why it could not. */
export interface ServiceData<Data = unknown> {
  _DATA_?: Data
  __ERROR__?: {message?: string; stack?: string}
}

export interface DesignDataAnswer {
  /** By part of the layout: its nodes, as JSON text. */
  designData?: Record<string, string | null>
  /** By node. */
  serviceData?: Record<string, ServiceData>
  page?: {title?: string; name?: string} | null
}

export interface DesignDataQuery {
  host?: string
  appType: 'mobile'
  path: string
  /** 0: as the operator has it, released or not. */
  release: 0 | 1
  /** The shop whose page it is. */
  owner?: string
  /** The layout's parts as JSON text; empty for a shop's page. */
  parts: string
}

const options = {headers: {'with-wrapper': '1'}, quiet: true, cache: 'default'} as const

export const getApiDesignPageList = get<DesignPageInfo[] | null, {host?: string}>('/api/design/page/list', options)
export const getApiDesignData = get<DesignDataAnswer | null, DesignDataQuery>('/api/design/page/design-data', options)
