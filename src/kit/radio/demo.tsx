/*
 * Shows single radios, groups built from `options`, and a group of list rows. Most examples leave
 * the choice to the component. `Agreement` and `Reported` keep state of their own, the first to
 * steer the radio and the second to display what the group reports.
 */
import {useState} from 'react'
import type {ComponentProps} from 'react'
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {List} from '@/kit/list'
import {Text} from '@/kit/text'
import {Radio} from '.'

/**
 * Long enough to show how a label wraps, both in a column and in a list row.
 */
const LONG = '商品与页面描述不符，例如规格、数量、生产日期或有效期不同，或外包装在收到时已经破损'
/**
 * 0 is a choice like any other: a press on 否 must make the text below read 0.
 */
const answers = [
  {label: '是', value: 1},
  {label: '否', value: 0},
]

/**
 * Returns a component, as the list of demos needs, and not an element. `props` come last, so an
 * example can replace the position.
 */
const group = (props: ComponentProps<typeof Radio.Group<string>>) => () => <Radio.Group position="left" {...props} />

/**
 * The group reads `value` only for its first choice. The state here serves the text: passing it
 * back does not move the choice.
 */
function Reported() {
  const [value, setValue] = useState<number>(1)
  return (
    <>
      <Radio.Group aria-label="肝功能是否异常" position="left" options={answers} value={value} onChange={setValue} />
      <Text>{`报告的值：${value}`}</Text>
    </>
  )
}

/**
 * A press on a radio does not clear it by itself. Here the handler flips the state, so a second
 * press takes the consent back.
 */
function Agreement() {
  const [isAgreed, setAgreed] = useState(false)
  return (
    <Radio position="left" iconSize={16} checked={isAgreed} onChange={() => setAgreed(!isAgreed)}>
      我已阅读并同意
    </Radio>
  )
}

export default {
  单个: () => (
    <View style={{gap: 24, alignItems: 'flex-start'}}>
      <Radio>图标在右</Radio>
      <Radio position="left" defaultChecked>
        图标在左
      </Radio>
      <Radio position="left" checkedIconColor="#FEAB00" defaultChecked>
        另一种颜色
      </Radio>
      <Radio aria-label="选择此地址" />
    </View>
  ),
  不可选: () => (
    <View style={{gap: 24, alignItems: 'flex-start'}}>
      <Radio disabled>未选</Radio>
      <Radio disabled defaultChecked>
        已选
      </Radio>
    </View>
  ),
  可取消: Agreement,
  一行: Reported,
  换行: group({options: ['顺丰速运', '中通快递', '圆通速递', '京东快递', '邮政特快专递']}),
  一列: group({direction: 'column', options: ['多拍、错拍、不想要', LONG, '其他'], defaultValue: LONG}),
  // The rows are direct children of the group, which hands each of them its checked state and its
  // handler. The third row is disabled on its own.
  列表: () => (
    <List>
      <Radio.Group direction="column" defaultValue="zh-CN">
        <Radio.RadioItem value="zh-CN">简体中文</Radio.RadioItem>
        <Radio.RadioItem value="en-US">English</Radio.RadioItem>
        <Radio.RadioItem value="off" disabled>
          暂不支持的语言
        </Radio.RadioItem>
        <Radio.RadioItem value="long" position="left" listItemProps={{multipleLine: true}}>
          {LONG}
        </Radio.RadioItem>
      </Radio.Group>
    </List>
  ),
} satisfies Demos
