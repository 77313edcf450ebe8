/*
 * Shows the picker with one column, with several, with columns that depend on each other, and
 * without options. Most entries open from a list row and report the selection in a toast, while
 * `Controlled` keeps the open state itself.
 */
import {useState} from 'react'
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {List} from '@/kit/list'
import {Toast} from '@/kit/toast'
import {Picker} from '.'
import type {PickerProps} from '.'

const wide = {Extra: {maxWidth: '70%'}} as const
const report = (selection: unknown[]) => Toast.info(JSON.stringify(selection))

const row = (name: string, props: PickerProps<string>) => () => (
  <Picker title={`选择${name}`} onConfirm={report} {...props}>
    <List.Item extra="请选择" arrow="horizontal" styles={wide}>
      {name}
    </List.Item>
  </Picker>
)

const reasons = [
  {label: '不想要了', value: 'REGRET'},
  {label: '商品破损、漏液，或与订单不符，需要重新发货', value: 'BROKEN'},
  {label: '临近有效期', value: 'EXPIRES'},
  {label: '价格比门店高', value: 'PRICE'},
]

const departments = [
  {label: '内科', value: 1, children: ['心血管内科', '呼吸内科', '消化内科', '内分泌科'].map(withId(10))},
  {label: '外科', value: 2, children: ['普通外科', '骨科', '泌尿外科'].map(withId(20))},
  {label: '中医科', value: 3, children: ['针灸推拿科', '中医妇科'].map(withId(30))},
]

/**
 * Makes values that count up from `first`: `withId(20)` gives the three surgical departments 20,
 * 21 and 22. It is a function declaration, so it can be used above.
 */
function withId(first: number) {
  return (label: string, index: number) => ({label, value: first + index})
}

/**
 * One value for each level: 2 is 外科, and 21 is its second child, 骨科.
 */
const orthopaedics = [2, 21]

/**
 * Stays outside the component, so that a new render doesn't pass a new array and make `Picker`
 * read the options again.
 */
const sexes = [['保密', '男', '女']]

function Controlled() {
  const [isOpen, setOpen] = useState(false)
  const close = () => setOpen(false)
  return (
    <>
      <Button onPress={() => setOpen(true)}>打开</Button>
      <Picker visible={isOpen} data={sexes} onConfirm={close} onCancel={close} />
    </>
  )
}

const slots = [
  ['今天', '明天', '后天'],
  ['上午', '下午', '晚上'],
]

export default {
  一列: row('性别', {data: sexes, value: ['女']}),
  有长文字: row('售后原因', {data: reasons}),
  两列: row('送达时间', {data: slots, maskClosable: true}),
  相连的列: () => (
    <Picker<number> title="选择科室" cascader data={departments} value={orthopaedics} onConfirm={report}>
      <List.Item arrow="horizontal" styles={wide}>
        科室
      </List.Item>
    </Picker>
  ),
  没有选项: row('发票抬头', {data: []}),
  由页面打开: Controlled,
} satisfies Demos
