/*
 * Sample swipe rows for the demo screen: a list with one open row at a time, a card, a row with
 * buttons on both sides and a disabled one. The button makers at the top are shared by the
 * samples.
 */
import {useState} from 'react'
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {List} from '@/kit/list'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {SwipeAction} from '.'

const white = {color: '#fff'}
const remove = (onPress: () => void) => ({text: '删除', style: {backgroundColor: '#E72420'}, textStyle: white, onPress})
const keep = {
  text: '移入收藏夹',
  style: {backgroundColor: '#FEAB00'},
  textStyle: white,
  onPress: () => void Toast.info('已移入收藏夹'),
}
const card = {height: 104, justifyContent: 'center', padding: 12, borderRadius: 8, backgroundColor: '#F7F7F7'} as const

/**
 * `open` holds the text of the row opened last, and every other row gets `close`. Opening a second
 * row thus closes the first. The texts also serve as keys and as the mark for removal, so they
 * must differ from each other.
 */
function Removable() {
  const [rows, setRows] = useState(['布洛芬缓释胶囊', '维生素C咀嚼片', '医用外科口罩', '电子血压计'])
  const [open, setOpen] = useState('')
  return rows.map((row) => (
    <SwipeAction
      key={row}
      autoClose
      close={open !== row}
      onOpen={() => setOpen(row)}
      right={[keep, remove(() => setRows(rows.filter((other) => other !== row)))]}
    >
      <List.Item style={{backgroundColor: '#fff'}} onPress={() => void Toast.info(row)}>
        {row}
      </List.Item>
    </SwipeAction>
  ))
}

export default {
  一次打开一行: Removable,
  圆角卡片: () => (
    <SwipeAction autoClose right={[remove(() => void Toast.info('已删除'))]}>
      <View style={card}>
        <Text>向左滑动</Text>
      </View>
    </SwipeAction>
  ),
  // Without `autoClose`, the row stays open after a button press.
  两侧: () => (
    <SwipeAction buttonWidth={80} left={[keep]} right={[remove(() => void Toast.info('已删除'))]}>
      <View style={card}>
        <Text>向左或向右滑动，点按行可以收起</Text>
      </View>
    </SwipeAction>
  ),
  不可滑动: () => (
    <SwipeAction disabled right={[remove(() => {})]}>
      <View style={card}>
        <Text>向左滑动没有反应</Text>
      </View>
    </SwipeAction>
  ),
} satisfies Demos
