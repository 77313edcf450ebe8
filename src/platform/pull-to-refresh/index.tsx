import type {ComponentType} from 'react'
import {RefreshControl} from 'react-native'
import type {PullToRefreshProps} from './types'

/** For the prop `refreshControl` of a list or a scroll view. */
export const PullToRefresh: ComponentType<PullToRefreshProps> = RefreshControl
