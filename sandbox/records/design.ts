import type {DesignNode, ServiceData} from '@/api/design'
import type {PlacementPlan} from '@/api/mirb'

export interface Widget {
  /** The widget's path without "design/" at its beginning. */
  key: string
  config?: DesignNode['config']
  /** Replaces the data that the backend would prepare for the widget. */
  serviceData?: ServiceData
}

/** The page's widgets stand one below the other. */
export interface DesignPage {
  path: string
  title: string
  /** Limits the page to the platform's own site, or to the sites of the areas. Most pages are on all sites. */
  onlyOn?: 'platform' | 'areas'
  isIndex?: boolean
  widgets: Widget[]
  /** Replaces the widgets by this text, so that a test can open a broken page. */
  body?: string
}

/** Content that the operator schedules for a widget without editing its page. */
export type LaunchSchedule = PlacementPlan & {id: number}

/** A list of products that the operator keeps. */
export interface Recommendation {
  id: number
  productIds: number[]
}
