/*
 * Shows a thousand rows that can be deleted one by one, each with a counter of its own. Deleting
 * replaces the array in `Rows`, so the rows below get a new index while their ids stay.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {CommonFlatList} from '.'

const row = {flexDirection: 'row', alignItems: 'center', gap: 8} as const
/**
 * The list needs a parent with a height.
 */
const screen = {height: 480, backgroundColor: '#F5F5F5'}

/**
 * Ids start at 1, so a row's number and id agree until a row above it is deleted.
 */
const thousand = Array.from({length: 1000}, (_, index) => ({id: index + 1}))

function Rows() {
  const [rows, setRows] = useState(thousand)
  return (
    <View style={screen}>
      <CommonFlatList
        data={rows}
        renderItem={({item, index}) => (
          <View style={{...row, justifyContent: 'space-between', height: 56, paddingHorizontal: 12}}>
            <Text>{`第 ${index + 1} 行，编号 ${item.id}`}</Text>
            <Counter />
            <Button size="small" onPress={() => setRows(rows.toSpliced(index, 1))}>
              删除
            </Button>
          </View>
        )}
      />
    </View>
  )
}

/** Shows that a row keeps its own state when others are deleted. */
function Counter() {
  const [count, setCount] = useState(0)
  return (
    <Button size="small" onPress={() => setCount(count + 1)}>
      {`已按 ${count} 次`}
    </Button>
  )
}

export default {一千行: Rows} satisfies Demos
