import {PageView} from './engine/page-view'
import type {DesignPageProps} from './engine/page-view'
import {RegistryContext} from './engine/widgets'
import {componentOptionsMap, componentsMap} from './registry'

export type {DesignPageProps}

const registry = {componentsMap, componentOptionsMap}

/**
 * A page that the operator has laid out. It fills its parent and scrolls, unless it already stands in a `Scroller`, or
 * holds a widget that scrolls by itself.
 */
export const DesignPage = (props: DesignPageProps) => (
  <RegistryContext value={registry}>
    <PageView {...props} />
  </RegistryContext>
)
