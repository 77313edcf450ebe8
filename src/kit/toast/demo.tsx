/*
 * Gives each kind of toast a button, so that it opens on a press and not while the demo renders.
 */
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {Toast} from '.'

const opener = (open: () => void) => () => <Button onPress={open}>打开</Button>

export default {
  文字: opener(() => Toast.info('请选择收货地址')),
  成功: opener(() => Toast.success('加入购物车成功')),
  失败: opener(() => Toast.fail('网络异常，请稍后再试')),
  加载: opener(() => Toast.loading('正在提交')),
  带遮罩: opener(() => Toast.info('这时不能点按页面', 2, undefined, true)),
  很长的文字: opener(() => {
    Toast.info('您购买的商品库存不足，请减少数量或选择其他规格后再次提交订单，给您带来的不便敬请谅解')
  }),
  同时几个: opener(() => {
    // This one lasts three seconds and the next only two, so it shows again for the last second.
    Toast.success('优惠券已领取')
    Toast.info('最多可领取三张', 2)
  }),
  全部关闭: opener(Toast.hide),
} satisfies Demos
