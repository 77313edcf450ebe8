/*
 * Shows bottom sheets with different headers, footers and bodies. Each demo has a button that
 * opens its sheet, and keeps `visible` itself, since the sheet only asks to be closed.
 */
import {useState} from 'react'
import type {ComponentProps} from 'react'
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {Text, TextInput} from '@/kit/text'
import {BottomSheet} from '.'

/**
 * Without `footerProps` no footer is passed on. With `{}` the added `onPress` makes the object
 * non-empty, which is what brings up the footer. A demo may replace `onPress`, but its `onCancel`
 * only marks that a cancel button is wanted: `close` takes its place.
 */
const demo = ({footerProps, ...props}: ComponentProps<typeof BottomSheet>) =>
  function Demo() {
    const [visible, setVisible] = useState(false)
    const close = () => setVisible(false)
    return (
      <>
        <Button onPress={() => setVisible(true)}>打开</Button>
        <BottomSheet
          {...props}
          visible={visible}
          onClose={close}
          {...(footerProps && {
            footerProps: {onPress: close, ...footerProps, ...(footerProps.onCancel && {onCancel: close})},
          })}
        />
      </>
    )
  }

/**
 * Twenty rows, more than a sheet can show at once, repeat four texts through `index % 4`.
 */
const reasons = Array.from({length: 20}, (_, index) => (
  <Text key={index} style={{padding: 16}}>
    {['不想要了', '商品信息填写错误', '地址或电话写错了', '配送太慢'][index % 4]}
  </Text>
))

export default {
  滚动的内容和按钮: demo({
    title: '请选择取消订单的原因',
    about: '布洛芬缓释胶囊 0.3g×20粒 等3件商品',
    footerProps: {},
    children: reasons,
  }),
  自己的按钮文字: demo({
    title: '回复评论',
    footerProps: {btnText: '发表'},
    children: <TextInput placeholder="说点什么" style={{padding: 16}} />,
  }),
  提交或取消: demo({title: '选择原因', footerProps: {btnText: '提交', onCancel() {}}, children: reasons}),
  只有叉: demo({children: reasons}),
  没有页眉: demo({closable: false, style: {height: 240}, children: reasons}),
  很长的标题: demo({title: '适用于上海市黄浦区全部门店的优惠券和促销活动说明', children: reasons}),
} satisfies Demos
