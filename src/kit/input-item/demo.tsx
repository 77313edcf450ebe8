/*
 * Shows the field in its states, keyed by the title of each example. Most entries are fixed props
 * that `row` turns into a render function, so those fields keep their own text. `WithCode` is a
 * component because it holds its value in state.
 */
import {useState} from 'react'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {InputItem} from '.'
import type {InputItemProps} from '.'

const row = (props: InputItemProps) => () => <InputItem {...props} />

const LONG = '请把药放在前台，如果前台没有人请打电话，不要按门铃，孩子在睡觉。另外请带一份用药说明，谢谢。'

/**
 * `extra` is an element here, not a string, so it stands after the field's box and takes its own
 * presses instead of being read as a unit.
 */
function WithCode() {
  const [mobile, setMobile] = useState('')
  return (
    <InputItem
      value={mobile}
      onChange={setMobile}
      keyboardType="number-pad"
      maxLength={6}
      extra={
        <Text style={{paddingLeft: 12, color: '#31B7AA'}} onPress={() => void Toast.info('已发送')}>
          获取验证码
        </Text>
      }
    >
      验证码
    </InputItem>
  )
}

/**
 * `inline: false` without `rows` gives a single line of height 44 below the label.
 */
export default {
  一般: row({children: '收货人'}),
  已填写: row({children: '收货人', defaultValue: '欧阳明月'}),
  靠左: row({children: '收货人', alignment: 'left', placeholder: '请输入收货人姓名'}),
  没有标签: row({alignment: 'left', placeholder: '选填，请先和商家协商一致'}),
  很长的文字: row({children: '发票抬头', defaultValue: '上海市浦东新区康源大药房连锁有限公司张江分公司'}),
  右侧有内容: WithCode,
  不可填写: row({children: '收货人', defaultValue: '欧阳明月', disabled: true}),
  说明: row({children: '收货人', message: '处方药的收货人须与患者一致'}),
  错误: row({children: '手机号', defaultValue: '1380013', type: 'error', message: '请输入正确的手机号'}),
  点按说明: row({
    children: '退款原因',
    popover: true,
    message: '处方药一经发出，除质量原因外不予退换。',
  }),
  多行: row({inline: false, rows: 3, count: 300, children: '注销原因'}),
  多行已填写: row({inline: false, rows: 3, count: 300, children: '注销原因', defaultValue: LONG}),
  随内容增高: row({inline: false, autoHeight: true, showUnderLine: true, children: '备注', defaultValue: LONG}),
  单行在标签下: row({inline: false, children: '备注'}),
} satisfies Demos
