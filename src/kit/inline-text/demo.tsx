/*
 * Samples of the inline text: a note and an error, each short and long enough to wrap.
 */
import type {Demos} from '@/kit/demo'
import {InlineText} from '.'

const LONG = '请填写与身份证一致的姓名。处方药须实名购买，姓名与证件不符时药师无法审核处方，订单会自动取消并退款。'

export default {
  说明: () => <InlineText text="姓名须与身份证一致" />,
  错误: () => <InlineText type="error" text="请输入正确的手机号" />,
  很长: () => <InlineText text={LONG} />,
  很长的错误: () => <InlineText type="error" text={LONG} />,
} satisfies Demos
