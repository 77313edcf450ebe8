import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {Empty} from '.'

const picture = {img: require('@/images/not-found.webp'), width: 160, height: 160}

export default {
  图片和链接: () => <Empty imgOpt={picture} emptyLabel="购物车还是空的" hasLink />,
  自己的按钮: () => (
    <Empty
      imgOpt={{img: picture.img}}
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
