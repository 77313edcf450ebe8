/*
 * Shows the checkbox in its shapes and states, and one working group in which a box at the top
 * selects all shops. In that group the array of chosen names is the only state, and every box is
 * worked out from it on each render.
 */
import {useState} from 'react'
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {Checkbox} from '.'

const row = {flexDirection: 'row', flexWrap: 'wrap', columnGap: 24, rowGap: 24} as const
const SHOPS = ['康源大药房（人民路店）', '康源大药房（中山路店）', '康源大药房（火车站店）']

const family = (type: 'circle' | 'square') => () => (
  <View style={row}>
    <Checkbox {...{type}}>未选</Checkbox>
    <Checkbox {...{type}} defaultChecked>
      已选
    </Checkbox>
    <Checkbox {...{type}} disabled>
      不可选
    </Checkbox>
    <Checkbox {...{type}} disabled defaultChecked>
      不可改
    </Checkbox>
  </View>
)

function SelectAll() {
  // One of three shops is chosen at the start, so `isAll` is false and the top box opens half
  // selected. A press on it then reports true, which chooses all three.
  const [chosen, setChosen] = useState(SHOPS.slice(0, 1))
  const isAll = chosen.length === SHOPS.length
  return (
    <View style={{gap: 24}}>
      <Checkbox
        checked={isAll}
        indeterminate={!isAll && chosen.length > 0}
        onChange={(checked) => setChosen(checked ? SHOPS : [])}
      >
        全选
      </Checkbox>
      {SHOPS.map((shop) => (
        <Checkbox
          key={shop}
          checked={chosen.includes(shop)}
          onChange={(checked) => setChosen(checked ? [...chosen, shop] : chosen.filter((other) => other !== shop))}
        >
          {shop}
        </Checkbox>
      ))}
    </View>
  )
}

export default {
  圆形: family('circle'),
  方形: family('square'),
  只读: () => <Checkbox readonly>默认就诊人</Checkbox>,
  颜色: () => (
    <Checkbox type="square" checkedColor="#FEAB00" defaultChecked>
      使用积分抵扣
    </Checkbox>
  ),
  // With no text beside the box, the label is what names it for a screen reader.
  没有文字: () => <Checkbox aria-label="选择商品" />,
  很长的文字: () => (
    <Checkbox>我已阅读并知晓处方药须凭医师处方购买和使用，并承诺如实填写用药人的姓名、年龄、病情与过敏史</Checkbox>
  ),
  全选: SelectAll,
} satisfies Demos
