import type {ForScreenReaders, SnapTo} from './types'

// The browser's scroll view ignores `snapToInterval`, so the rows tell where it may stop.
export const snapTo: SnapTo = () => ({
  column: {style: {scrollSnapType: 'y mandatory'} as object},
  row: {scrollSnapAlign: 'center'} as object,
})

// The column takes the focus, because the browser scrolls it by the arrow keys.
export const forScreenReaders: ForScreenReaders = ({name, rows, row}) => ({
  around: {},
  column: {
    tabIndex: 0,
    role: 'slider',
    'aria-label': name,
    'aria-valuemin': 0,
    'aria-valuemax': rows.length - 1,
    'aria-valuenow': row,
    'aria-valuetext': rows[row]?.label,
  },
})
