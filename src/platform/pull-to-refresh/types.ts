/*
 * React Native's props serve both the phone's and the browser's component.
 */
import type {RefreshControlProps} from 'react-native'

export type PullToRefreshProps = RefreshControlProps
