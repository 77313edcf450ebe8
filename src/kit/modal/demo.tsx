/*
 * Shows the ways to open a modal: by a call such as `Modal.alert`, which needs no state, and as a
 * `Modal` component whose visibility the page holds. `opener` wraps the calls and `modal` wraps
 * the component, so each demo starts with a button.
 */
import {useState} from 'react'
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {Modal} from '.'
import type {ModalProps} from '.'

const opener = (open: () => void) => () => <Button onPress={open}>打开</Button>

/**
 * The modal closes only because `onClose` sets the state that feeds `visible`. `props` are spread
 * last, so a demo could replace both.
 */
const modal = (props: ModalProps) =>
  function ModalDemo() {
    const [isOpen, setOpen] = useState(false)
    return (
      <>
        <Button onPress={() => setOpen(true)}>打开</Button>
        <Modal visible={isOpen} onClose={() => setOpen(false)} {...props} />
      </>
    )
  }

/**
 * A button with its own `onPress` leaves the dialog open until the function it is given is called.
 */
const close = (leave: () => void) => leave()
const long = '根据国家药品监督管理局的规定，处方药须凭医师处方购买。请确认收货人与处方上的患者一致，并如实填写病情。'

export default {
  提示: opener(() => Modal.alert({title: '删除地址', remark: '删除后无法恢复，确定要删除吗？'})),
  关于一条记录: opener(() => {
    Modal.alert({title: '确定取消订单?', about: '布洛芬缓释胶囊 0.3g×20粒 等3件商品', remark: '取消后无法恢复。'})
  }),
  只有标题: opener(() => Modal.alert({title: '确定退出登录？'})),
  一个按钮: opener(() => {
    // As the only button, this one is also pressed by Escape and the back key.
    Modal.alert({
      title: '提示',
      remark: '图片应小于5M,请重新上传',
      actions: [{text: '确定', confirm: true, onPress: close}],
    })
  }),
  按钮有底色: opener(() => {
    // Neither button has the `cancel` flag. With the Chinese texts Escape still finds the first
    // one, because its text equals the locale's cancel text. The background colour is taken out of
    // `style` and fills the whole button.
    Modal.alert({
      title: '确认收货',
      remark: '请确认已收到商品，确认后无法撤回。',
      actions: [
        {text: '取消', onPress: close},
        {text: '我已经收到全部商品', onPress: close, style: {color: '#fff', backgroundColor: '#31B7AA'}},
      ],
    })
  }),
  很长的内容: opener(() => {
    // The repeated text is there to outgrow the dialog. Title and text scroll, while the buttons
    // stay in place below them.
    Modal.alert({title: '您购买的商品中含有处方药，请先填写用药人信息', remark: long.repeat(16), maskClosable: true})
  }),
  四个按钮: opener(() => {
    // More than three buttons stand below each other by default, so four need no `direction`.
    Modal.alert({
      title: '支付遇到问题',
      remark: '订单已保留，请在30分钟内完成支付。',
      actions: [
        {text: '重新支付', confirm: true, onPress: close},
        {text: '更换支付方式', onPress: close},
        {text: '联系客服', onPress: close},
        {text: '稍后再说', cancel: true, onPress: close},
      ],
    })
  }),
  只有按钮: opener(() => {
    // `operation` stacks even three buttons. Since a press on the mask closes this dialog, Escape
    // does the same and doesn't press the cancel button.
    Modal.alert({
      operation: true,
      maskClosable: true,
      actions: [
        {text: '拍照', onPress: close},
        {text: '从相册选择', onPress: close},
        {text: '取消', cancel: true, onPress: close},
      ],
    })
  }),
  输入: opener(() => {
    // The names in `input` become the keys of the typed values, and the placeholders are matched
    // to them by position.
    Modal.prompt({
      title: '备注',
      input: ['remark', 'phone'],
      placeholder: ['请输入备注', '请输入手机号'],
      actions: [
        {text: '取消', cancel: true, onPress: close},
        {
          text: '确定',
          confirm: true,
          // A field that was never touched has no entry, so without the defaults the toast would
          // read "undefined".
          onPress: (leave, {remark = '', phone = ''}) => {
            leave()
            Toast.info(`${remark} ${phone}`)
          },
        },
      ],
    })
  }),
  两个提示: opener(() => {
    // Each call opens a layer with its own close function, so closing the second leaves the first
    // open.
    Modal.alert({title: '第一个', remark: '第二个关闭后，这个还在。'})
    Modal.alert({title: '第二个'})
  }),
  自由内容: opener(() => {
    Modal.open({
      maskClosable: true,
      render: () => <Text style={{padding: 48, backgroundColor: '#fff'}}>点按旁边关闭</Text>,
    })
  }),
  底部弹层: modal({popup: true, style: {height: '50%'}, children: <Text style={{padding: 24}}>点按旁边关闭</Text>}),
  右侧弹层: modal({popup: true, placement: 'right', children: <Text style={{padding: 24}}>点按旁边关闭</Text>}),
  带关闭按钮: modal({
    closable: true,
    maskClosable: false,
    style: {backgroundColor: '#fff', borderRadius: 8},
    children: <Text style={{padding: 24, paddingTop: 0}}>点按旁边不会关闭</Text>,
  }),
  提示组件: modal({alert: true, title: '确认收货', remark: '请确认已收到商品。'}),
} satisfies Demos
