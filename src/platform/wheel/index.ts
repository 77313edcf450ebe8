import type {SnapTo} from './types'

export const snapTo: SnapTo = (rowHeight) => ({column: {snapToInterval: rowHeight, decelerationRate: 'fast'}, row: {}})
