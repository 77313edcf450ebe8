/*
 * Shows a ticker that rolls through three lines, one every two seconds, and one that stands still
 * with a single line.
 */
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {Ticker} from '.'

const ticker = (lines: string[]) => () => (
  <Ticker height={40} interval={2000}>
    {lines.map((line) => (
      <Text key={line}>{line}</Text>
    ))}
  </Ticker>
)

export default {
  三行: ticker(['门店订单满49元免配送费', '换季常备好物低至六折', '药师教你在家测血压']),
  一行: ticker(['只有一行时不滚动']),
} satisfies Demos
