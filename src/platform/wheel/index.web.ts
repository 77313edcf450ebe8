import type {SnapTo} from './types'

// The browser's scroll view ignores `snapToInterval`, so the rows tell where it may stop.
export const snapTo: SnapTo = () => ({
  column: {style: {scrollSnapType: 'y mandatory'} as object},
  row: {scrollSnapAlign: 'center'} as object,
})
