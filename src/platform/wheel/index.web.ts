import type {SnapTo} from './types'

// The browser's scroll view ignores `snapToInterval`: its rows say where it may stop.
export const snapTo: SnapTo = () => ({
  column: {style: {scrollSnapType: 'y mandatory'} as object},
  row: {scrollSnapAlign: 'center'} as object,
})
