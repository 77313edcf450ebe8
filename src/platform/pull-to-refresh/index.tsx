import type {ComponentType} from 'react'
import {RefreshControl} from 'react-native'
import type {PullToRefreshProps} from './types'

/** The `refreshControl` of a list or a scroll view. */
export const PullToRefresh: ComponentType<PullToRefreshProps> = RefreshControl
