export type {PullToRefreshProps} from './types'

/** The `refreshControl` of a list or a scroll view. */
export {RefreshControl as PullToRefresh} from 'react-native'
