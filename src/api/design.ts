import {get} from './endpoint'

/** A page of a design site: the operator lays it out in the page designer. */
export interface DesignPageInfo {
  /** The path can be a pattern, such as "/activity/:id". */
  path?: string
  layout?: string
  /** An index page also answers the path "/". */
  isIndex?: boolean
}

/** Styles as the page designer writes them, such as `{marginTop: '12px'}`. */
export type NodeStyles = Record<string, string | number | undefined>

export interface DesignNode {
  id: string
  type: 'container' | 'component'
  /** The path of the component's widget, such as "design/goods". */
  path?: string
  config?: {__styles?: NodeStyles} & Record<string, unknown>
  childIds?: string[]
}

export interface ServiceData<Data = unknown> {
  _DATA_?: Data
  __ERROR__?: {message?: string; stack?: string}
}

export interface DesignDataAnswer {
  /** The nodes of each part of the layout, as JSON text. */
  designData?: Record<string, string | null>
  serviceData?: Record<string, ServiceData>
  page?: {title?: string; name?: string} | null
}

export interface DesignDataQuery {
  host?: string
  appType: 'mobile'
  path: string
  /** 0 asks for the operator's latest draft, released or not. */
  release: 0 | 1
  /** The shop to which the page belongs. */
  owner?: string
  /** The names of the layout's parts as JSON text. It is empty for a shop's page. */
  parts: string
}

/** The `code` of a refusal if the site has no such page. */
export const NO_PAGE = 'design.page.not.found'

const options = {headers: {'with-wrapper': '1'}, quiet: true, cache: 'default'} as const

export const getApiDesignPageList = get<DesignPageInfo[] | null, {host?: string}>('/api/design/page/list', options)
export const getApiDesignData = get<DesignDataAnswer | null, DesignDataQuery>('/api/design/page/design-data', options)
