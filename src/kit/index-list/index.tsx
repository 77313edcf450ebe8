/*
 * Puts a sectioned list beside a bar of letters and keeps the two in step. Scrolling reports a
 * section, which becomes `active` and marks its letter. Pressing a letter sets `active` and also
 * scrolls the rows through their ref.
 */
import {useRef, useState} from 'react'
import type {ReactElement} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {themed} from '@/kit/theme'
import {Letters} from './letters'
import {Rows} from './rows'
import type {RowsHandle, RowsProps} from './rows'
import {getStart} from './sections'
import {styles as sheet} from './style'

interface IndexListProps<Row> extends RowsProps<Row> {
  /**
   * Sits above the rows and doesn't scroll with them.
   */
  header?: ReactElement
  /** Shows letters at the side, which lead to their sections. */
  anchor?: boolean
  /**
   * Marks the current section's letter. Without it the letters still work, but none is marked.
   */
  highlight?: boolean
  /** A position or a letter. */
  defaultIndex?: number | string
  style?: StyleProp<ViewStyle>
}

export function IndexList<Row>({header, anchor, highlight, defaultIndex, style, ...props}: IndexListProps<Row>) {
  const styles = themed(sheet, props.styles)
  const start = getStart(props.sections, defaultIndex)
  // A later `defaultIndex` scrolls the rows, but it doesn't reset this state.
  const [active, setActive] = useState(start)
  const rows = useRef<RowsHandle>(null)
  return (
    <View testID="index-list" style={[styles.wrap, style]}>
      {header}
      <Rows {...props} ref={rows} start={start} onSection={setActive} />
      {anchor && (
        <Letters
          sections={props.sections}
          active={highlight ? active : undefined}
          onItemPress={(position) => {
            // Marks the letter at once. A section near the end may never reach the top, and at the
            // list's end scrolling reports no section.
            setActive(position)
            rows.current?.scrollTo(position)
          }}
          styles={styles}
        />
      )}
    </View>
  )
}
