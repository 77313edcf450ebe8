import {useEffect} from 'react'
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import {NavigationRouteContext} from '@react-navigation/native'
import {postApiItemSearchFrontItem} from '@/api/item/search'
import type {FrontItem} from '@/api/item/search'
import {CommonFlatList} from '@/components/common/common-flat-list'
import {useAnswer} from '@/hooks/use-answer'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {refresh, useCommonData} from '@/services/common-data'
import ProductHorizontal from '.'

const item: FrontItem = {
  id: 101,
  shopId: 303,
  defaultSkuId: 1011,
  merchantId: 31,
  itemName: '布洛芬缓释胶囊 0.3g×24粒',
  advertise: '换季家中常备',
  mainImage: '/sandbox/pictures/product/box-101.svg',
  salePrc: 22.8,
  lowPrc: 22.8,
  originalPrc: 28,
  inStock: 1,
  availableQuantity: 260,
  medicineType: '2',
  distributeMode: ['RAPID'],
  shopName: '松果湾药房（滨江路店）',
}

const long: FrontItem = {
  ...item,
  itemName: '家用医疗级智能静音便携式制氧机 5升机 含加湿杯、鼻氧管与备用滤芯',
  advertise: '大屏幕，长辈也看得清，两年质保，只换不修',
  mainImage: '/sandbox/pictures/product/monitor-706.svg',
  medicineType: '1',
  salePrc: 12999,
  lowPrc: 12999,
  originalPrc: 15999,
  campaigns: [{playType: 'COUPON', playTags: '满9999减1000'}, {playTags: '2件8.5折'}],
}

const running = {campaignStartAt: 1, campaignEndAt: Number.MAX_SAFE_INTEGER}
const live = {living: true, liveStreamingList: [{outNo: '36'}]}

/** The page of a store, as somebody who is signed in sees it. */
function Store({children}: PropsWithChildren) {
  useSampleUser()
  const route = {key: 'store', name: 'ShopHome', params: {shopId: 303}}
  return <NavigationRouteContext.Provider value={route}>{children}</NavigationRouteContext.Provider>
}

function useSampleUser() {
  useEffect(() => {
    void fetch('/sandbox/sign-in', {method: 'POST'}).then(() => refresh(['user', 'cartCount']))
  }, [])
}

function ManyCards() {
  useSampleUser()
  const {cartCount} = useCommonData()
  const {data} = useAnswer(postApiItemSearchFrontItem, {pageNo: 1, pageSize: 1000})
  return (
    <View style={{height: 560}}>
      <Text style={{lineHeight: 32}}>{`购物车：${cartCount ?? 0}种`}</Text>
      <CommonFlatList
        data={data?.data}
        renderItem={({item: one}) => <ProductHorizontal item={one} showPromotionTag wrapStyle={{marginBottom: 8}} />}
      />
    </View>
  )
}

export default {
  一般: () => <ProductHorizontal item={item} />,
  很长: () => <ProductHorizontal item={long} nameLines={2} isShowShopName />,
  会员价: () => <ProductHorizontal item={{...long, campaigns: [{playType: 'MEMBERBENEFITS', memberPrice: 11699}]}} />,
  活动中: () => <ProductHorizontal item={{...item, playType: 'SECKILL', ...running}} showPromotionTag />,
  直播中: () => <ProductHorizontal item={{...item, shopItemLiveStatusTO: live}} showLiving />,
  处方药: () => <ProductHorizontal item={{...item, medicineType: '4', rxFlag: true}} />,
  售罄: () => <ProductHorizontal item={{...item, inStock: 0, availableQuantity: 0}} showSoldout />,
  门店里: () => (
    <Store>
      <ProductHorizontal item={{...item, maxLimitQty: 3}} />
    </Store>
  ),
  '门店里，价格很长': () => (
    <Store>
      <ProductHorizontal
        item={{...long, id: 706, defaultSkuId: 7061, minLimitQty: 2}}
        isShowTag={false}
        nameLines={2}
      />
    </Store>
  ),
  '门店里，称重': () => (
    <Store>
      <ProductHorizontal
        item={{...item, id: 1301, defaultSkuId: 13011, businessType: 'WEIGH', sku: {adjustStep: 0.1}}}
      />
    </Store>
  ),
  长列表: ManyCards,
} satisfies Demos
