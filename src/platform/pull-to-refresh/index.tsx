/*
 * Phones use React Native's own component, under the props type that the browser's component
 * shares.
 */
import type {ComponentType} from 'react'
import {RefreshControl} from 'react-native'
import type {PullToRefreshProps} from './types'

export const PullToRefresh: ComponentType<PullToRefreshProps> = RefreshControl
