/*
 * Supplies the example cards that the sandbox shows, as a map from a title to a component. Most
 * entries spread one of two sample items and override a few fields, so the card takes another
 * branch. The entries wrapped in `Store` need more: it signs a sample user in and provides a fake
 * route, which turns on the steppers of a store's page. `ManyCards` instead loads its items from
 * the search API and draws them as a paged list.
 */
import {useEffect} from 'react'
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import {NavigationRouteContext} from '@react-navigation/native'
import {post} from '@/api/endpoint'
import {postApiItemSearchFrontItem} from '@/api/item/search'
import type {FrontItem} from '@/api/item/search'
import {PagedList} from '@/components/common/paged-list'
import {long, usual as item} from '@/components/product/card-parts/demo-items'
import {usePagination} from '@/hooks/use-pagination'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {refresh, useCommonData} from '@/services/common-data'
import {ProductHorizontal} from '.'

/** The sandbox sells no more than five of this item to one person. */
const rationed = {
  id: 10102,
  defaultSkuId: 101021,
  itemName: '感冒灵颗粒',
  specification: '10g×9袋',
  frontSkuList: [{generalCode: 'SG1021'}],
}
const forMembers = [{playType: 'MEMBERBENEFITS', memberPrice: 11699}]
/**
 * From 1 to the largest safe integer, so the campaign is running whenever the demo is opened.
 */
const running = {campaignStartAt: 1, campaignEndAt: Number.MAX_SAFE_INTEGER}
const live = {living: true, liveStreamingList: [{outNo: '36'}]}

/** A page of a store, for a user who is signed in. */
function Store({children}: PropsWithChildren) {
  useSampleUser()
  const {user} = useCommonData()
  // `ProductHorizontal` compares the route's name with `ShopHome`. With another name these demos
  // would show the ordinary add-to-cart button.
  const route = {key: 'store', name: 'ShopHome', params: {shopId: 301}}
  // Nothing is drawn until the user has an id, so a stepper can't be pressed as a guest.
  return user.id && <NavigationRouteContext.Provider value={route}>{children}</NavigationRouteContext.Provider>
}

const signIn = post<void>('/sandbox/sign-in', {quiet: true, ignoreJudgeSuccess: true})

function useSampleUser() {
  useEffect(() => {
    // The refresh must wait for the sign-in, as it loads the data of the user who is signed in by
    // then.
    void signIn().then(() => refresh(['user', 'cartCount']))
  }, [])
}

/**
 * This and `drawCard` live outside of the component. A style built on each render would be a new
 * prop each time, and the memoised cards would redraw.
 */
const gap = {marginBottom: 8}
const drawCard = (row: {item: FrontItem}) => (
  <ProductHorizontal item={row.item} showPromotionTag showSoldout wrapStyle={gap} />
)

function ManyCards() {
  useSampleUser()
  const {cartCount} = useCommonData()
  const list = usePagination({getData: postApiItemSearchFrontItem, initArgs: {pageSize: 50}})
  return (
    <View style={{height: 560}}>
      <Text style={{lineHeight: 32}}>{`购物车：${cartCount ?? '…'} 种`}</Text>
      <PagedList list={list} renderItem={drawCard} />
    </View>
  )
}

export default {
  一般: () => <ProductHorizontal item={item} />,
  很长: () => <ProductHorizontal item={long} isShowShopName />,
  会员价: () => <ProductHorizontal item={{...long, campaigns: forMembers}} />,
  活动中: () => <ProductHorizontal item={{...item, playType: 'SECKILL', ...running}} showPromotionTag />,
  直播中: () => <ProductHorizontal item={{...item, shopItemLiveStatusTO: live}} showLiving />,
  处方药: () => <ProductHorizontal item={{...item, medicineType: '4', rxFlag: true}} />,
  小图: () => (
    <ProductHorizontal
      item={{...item, medicineType: '4', shopItemLiveStatusTO: live}}
      imageStyle={{width: 88, height: 88}}
      wrapStyle={{padding: 12}}
      isShowTag={false}
      showLiving
    />
  ),
  售罄: () => <ProductHorizontal item={{...item, inStock: 0, availableQuantity: 0}} showSoldout />,
  // The item's limit of 8 is above the five that the sandbox sells, so a quantity such as 6 can
  // meet the sandbox's refusal.
  门店里: () => (
    <Store>
      <ProductHorizontal item={{...item, ...rationed, maxLimitQty: 8}} />
    </Store>
  ),
  '门店里，价格很长': () => (
    <Store>
      <ProductHorizontal
        item={{...long, id: 10706, defaultSkuId: 107061, minLimitQty: 2, campaigns: forMembers}}
        isShowTag={false}
      />
    </Store>
  ),
  '门店里，称重': () => (
    <Store>
      <ProductHorizontal
        item={{...item, id: 11301, defaultSkuId: 113011, businessType: 'WEIGH', sku: {adjustStep: 0.1}}}
      />
    </Store>
  ),
  长列表: ManyCards,
} satisfies Demos
