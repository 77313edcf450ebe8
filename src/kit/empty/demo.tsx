/*
 * Shows the empty state with a picture and a button, with an icon, with texts long enough to wrap,
 * and with a title alone.
 */
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {KitIcon} from '@/kit/icon'
import {EmptyState} from '.'

const PICTURE = require('@/images/upgrading.webp')

export default {
  全部: () => (
    <EmptyState imgUrl={PICTURE} title="您暂未添加地址信息~" assistText="添加后，下单时可以直接选择">
      <Button type="primary" capsule>
        添加地址
      </Button>
    </EmptyState>
  ),
  // `image` takes the place of the picture, so no `imgUrl` is needed.
  图标: () => <EmptyState image={<KitIcon name="search" size={64} color="#C2C2C2" />} title="没有找到相关商品" />,
  很长的说明: () => (
    <EmptyState
      imgUrl={PICTURE}
      title="附近的门店都已经打烊，明天早上八点以后可以继续下单"
      assistText="急用药品可以选择快递配送，或者查看其他城市仍在营业的门店和它们的联系电话"
    />
  ),
  // With neither `image` nor `imgUrl` the component still renders its `Image`, with an undefined
  // source.
  没有图片: () => <EmptyState title="尚未使用任何券码..." />,
} satisfies Demos
