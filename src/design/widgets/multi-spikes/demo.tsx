import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import FlashAddCart from '.'
import type {Settings} from '.'

const leads = ['801', '802', '803']
const many: Settings = {
  leads: [...leads, ...leads, ...leads, ...leads],
  logoUrl: {src: '/sandbox/pictures/shop/301.svg'},
  timelineBarColor: '#FFF3F0',
  notStartedColor: '#7E4DBF',
  showStock: false,
  showItemOriginalPrice: false,
}

export default {
  今天的场次: () => <FlashAddCart {...demoProps<Settings>({leads})} />,
  '很多场次，带标志': () => <FlashAddCart {...demoProps<Settings>(many)} />,
} satisfies Demos
