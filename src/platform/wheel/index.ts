import {system} from '../system'
import type {ForScreenReaders, SnapTo} from './types'

export const snapTo: SnapTo = (rowHeight) => ({column: {snapToInterval: rowHeight, decelerationRate: 'fast'}, row: {}})

// iPhones know these two steps already, and would offer them a second time under their English names.
const steps = system.isIOS ? undefined : [{name: 'increment'}, {name: 'decrement'}]

// React Native's scroll view drops names, values and steps, so the view around the column has them.
export const forScreenReaders: ForScreenReaders = ({name, rows, row, turnBy}) => ({
  around: {
    accessible: true,
    accessibilityRole: 'adjustable', // With `role="slider"`, iPhones wouldn't let people change the value.
    'aria-label': name,
    'aria-valuetext': rows[row]?.label,
    accessibilityActions: steps,
    onAccessibilityAction: ({nativeEvent}) => turnBy(nativeEvent.actionName === 'increment' ? 1 : -1),
  },
  column: {importantForAccessibility: 'no'},
})
