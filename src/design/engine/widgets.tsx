import {createContext} from 'react'
import type {ComponentType} from 'react'
import {LoadFailed} from '@/components/common/load-failed'
import {later} from '@/platform/later'
import type {Preloading} from '@/platform/later'
import type {DesignWidgetProps} from './types'

export type Widget = ComponentType<DesignWidgetProps> & Partial<Preloading>

export interface Registry {
  componentsMap: Record<string, Widget | undefined>
  /**
   * Whether a widget in the page's root needs a page that scrolls, or a fixed one. Of several such widgets, the last
   * one decides.
   */
  componentOptionsMap: Record<string, {page: 'fixed' | 'scrolling'} | undefined>
}

export const RegistryContext = createContext<Registry>({componentsMap: {}, componentOptionsMap: {}})

/** A widget whose file loads only with the pages that contain the widget. */
export const widget = (load: () => Promise<{default: ComponentType<DesignWidgetProps>}>): Widget =>
  later(load, {failed: (_, retry) => <LoadFailed size="small" onRetry={retry} />})
