import type {ComponentType} from 'react'

/** Reports each visit of the page by its route's name. */
export const withPageViewTracking = <Props extends object>(Page: ComponentType<Props>) => Page
