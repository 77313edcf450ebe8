import {memo, useEffect, useImperativeHandle, useRef, useState} from 'react'
import type {ReactNode} from 'react'
import {FlatList, View} from 'react-native'
import type {ViewProps} from 'react-native'
import {List} from '@/kit/list'
import {Text} from '@/kit/text'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {layOut} from './sections'
import type {Entry, Section} from './sections'
import {styles as sheet} from './style'

export interface RowsHandle {
  scrollTo: (section: number) => void
}

export interface RowsProps<Row> {
  sections: readonly Section<Row>[]
  /** Every row must be equally high, and so must every header. */
  renderItem?: (row: Row, index: number) => ReactNode
  renderSectionHeader?: (info: {section: Section<Row>}) => ReactNode
  stickySectionHeadersEnabled?: boolean
  styles?: StyleOverrides<typeof sheet>
}

interface Props<Row> extends RowsProps<Row> {
  /** The section at which the list opens. `onSection` then reports the section to which the person has scrolled. */
  start: number
  onSection: (section: number) => void
  ref: React.Ref<RowsHandle>
}

function PlainRows<Row>({sections, start, onSection, stickySectionHeadersEnabled, ref, ...props}: Props<Row>) {
  const {renderItem = (row) => <List.Item>{row as ReactNode}</List.Item>, styles: overrides} = props
  const {renderSectionHeader = ({section}) => <Header title={section.title} styles={themed(sheet, overrides)} />} =
    props
  const [row, setRowHeight] = useState<number>()
  const [header, setHeaderHeight] = useState<number>()

  const list = useRef<FlatList<Entry<Row>>>(null)
  const {entries, heads, getSectionAt} = layOut(sections, {row: row ?? 0, header: header ?? 0})
  const scrollTo = (section: number) => {
    const index = heads[section]
    if (index !== undefined) list.current?.scrollToIndex({index, animated: false})
  }
  useImperativeHandle(ref, () => ({scrollTo}))
  useEffect(() => scrollTo(start), [start])

  const drawHeader = (section: Section<Row>, onLayout?: ViewProps['onLayout']) => (
    <View testID="renderSectionHeader" {...{onLayout}}>
      {renderSectionHeader({section})}
    </View>
  )
  const drawRow = ({data}: Section<Row>, index: number, onLayout?: ViewProps['onLayout']) => (
    <View testID={`renderItem${index}`} {...{onLayout}}>
      {renderItem(data[index]!, index)}
    </View>
  )

  // The list can open at any section once it knows the height of rows and headers. So it first measures one of each.
  if (row === undefined || header === undefined) {
    const sample = sections.find(({data}) => data.length > 0)
    if (!sample) return null
    return (
      <View aria-hidden style={sheet.sample}>
        {drawHeader(sample, ({nativeEvent}) => setHeaderHeight(nativeEvent.layout.height))}
        {drawRow(sample, 0, ({nativeEvent}) => setRowHeight(nativeEvent.layout.height))}
      </View>
    )
  }
  return (
    <FlatList
      ref={list}
      testID="section-list"
      data={entries}
      keyExtractor={(_entry, place) => `${place}`}
      renderItem={({item: {section, index}}) => (index === undefined ? drawHeader(section) : drawRow(section, index))}
      getItemLayout={(_entries, index) => ({index, offset: entries[index]!.offset, length: entries[index]!.length})}
      initialScrollIndex={heads[start]}
      stickyHeaderIndices={stickySectionHeadersEnabled ? heads : undefined}
      scrollEventThrottle={100}
      onScroll={({nativeEvent: {contentOffset, contentSize, layoutMeasurement}}) => {
        // The last sections can't reach the top. At the list's end the letter that was pressed stays marked.
        if (contentOffset.y < contentSize.height - layoutMeasurement.height) onSection(getSectionAt(contentOffset.y))
      }}
    />
  )
}

const Header = ({title, styles}: {title: string; styles: typeof sheet}) => (
  <View style={styles.header}>
    <Text style={styles.headerText}>{title}</Text>
  </View>
)

/** The marked letter changes often. `memo` keeps the rows from rendering each time. */
export const Rows = memo(PlainRows) as typeof PlainRows
