/*
 * Lets one choose among nine hours on each of three days, with the choice kept in `Choosing`.
 */
import {useState} from 'react'
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {DayTimes} from '.'

const hours = (day: string) =>
  Array.from({length: 9}, (_, index) => ({
    id: `${day} ${index}`,
    text: `${index + 9}:00-${index + 10}:00`,
    obstacle: index === 1 && '已约满',
  }))
const days = ['今天', '明天', '2026-12-30'].map((title) => ({title, times: hours(title)}))

function Choosing() {
  // This is 15:00-16:00 on the second day, so that day opens first, scrolled by three rows.
  const [picked, setPicked] = useState('明天 6')
  return (
    <View style={{height: 260}}>
      <DayTimes days={days} picked={picked} onPick={setPicked} />
    </View>
  )
}

export default {选时间: Choosing} satisfies Demos
