/*
 * Shows the empty state with a picture and a link, with an icon and the page's own button, and
 * with text alone.
 */
import {Icon} from '@/components/common/icon'
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {Empty} from '.'

const picture = {img: require('@/images/upgrading.webp'), width: 160, height: 160}

export default {
  图片和链接: () => <Empty imgOpt={picture} emptyLabel="活动正在准备中" hasLink />,
  // The label is long on purpose, to show how it wraps.
  自己的按钮: () => (
    <Empty
      imgOpt={{imgEle: <Icon type="address" size={60} color="#C8C8C8" />}}
      emptyLabel="您还没有收货地址，添加后可以更快下单，也可以查看附近门店的配送时间"
      buttonText={
        <Button type="primary" capsule style={{marginTop: 16}}>
          新建地址
        </Button>
      }
    />
  ),
  只有文字: () => <Empty emptyLabel="暂无记录" />,
} satisfies Demos
