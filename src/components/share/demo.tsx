/*
 * Shows the share card in each of its layouts, with fixed data in place of a real item and a drawn
 * poster.
 */
import {useState} from 'react'
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {ShareCard} from './card'
import type {ShareMode} from './content'
import {SHARE_KIND, SHARE_REWARD} from './vocabulary'
import type {ShareProps} from './vocabulary'

const shareInfo = {
  title: '布洛芬缓释胶囊 0.3g×24粒',
  desc: '缓解头痛、牙痛和关节痛',
  price: 24.9,
  image: '/sandbox/pictures/product/box-101.svg',
}
/**
 * The url is set, so the card shows the picture at once, without a spinner or a retry button.
 */
const poster = {url: '/sandbox/pictures/poster/布洛芬%20缓解疼痛.svg', isFailed: false, retry: () => {}}

/**
 * Returns a component for each case, so that each keeps its own mode and can be swiped by itself.
 */
const demo = ({type = 'origin', ...props}: Omit<ShareProps, 'shareInfo'>) =>
  function Demo() {
    const [mode, setMode] = useState<ShareMode>('poster')
    return (
      <View style={{alignItems: 'center', padding: 12, backgroundColor: '#666'}}>
        <ShareCard {...{type, shareInfo, poster, mode}} {...props} onModeChange={setMode} />
      </View>
    )
  }

/**
 * The second case still has the default type 'origin', but `from` wins and the poster stands
 * alone.
 */
export default {
  商品: demo({}),
  只有海报: demo({from: 'itemDetail'}),
  页面: demo({type: SHARE_KIND.SHOP}),
  分销商品: demo({type: SHARE_KIND.ITEM, options: {disType: SHARE_REWARD.price, disItemPrice: 3.5}}),
  邀请: demo({type: SHARE_KIND.PERSON}),
} satisfies Demos
