import {createContext} from 'react'
import type {ComponentType} from 'react'
import {LoadFailed} from '@/components/common/load-failed'
import {later} from '@/platform/later'
import type {Preloading} from '@/platform/later'
import type {DesignWidgetProps} from './types'

export type Widget = ComponentType<DesignWidgetProps> & Partial<Preloading>

export interface Registry {
  componentsMap: Record<string, Widget | undefined>
  /** What a widget needs of the page in whose root it stands. Of several, the last one decides. */
  componentOptionsMap: Record<string, {page: 'fixed' | 'scrolling'} | undefined>
}

export const RegistryContext = createContext<Registry>({componentsMap: {}, componentOptionsMap: {}})

/** A widget whose file is sent for by the pages that hold it. */
export const widget = (load: () => Promise<{default: ComponentType<DesignWidgetProps>}>): Widget =>
  later(load, {failed: (_, retry) => <LoadFailed size="small" onRetry={retry} />})
