import {useState} from 'react'
import {ScrollView} from 'react-native'
import {CommentBar} from '../../comments/bar'
import {NotesBar} from '../../comments/notes-bar'
import {ShopBar} from '../../comments/shop-bar'
import type {OpenSkuSheet} from '../../data/context'
import {DeliveryBars} from '../../delivery'
import {Description} from '../../description'
import {EarnButton} from '../../earn-button'
import {ItemHeader} from '../../header'
import {Images} from '../../pictures'
import {BaseInfo} from '../../price'
import {PromotionBanner} from '../../promotions/banner'
import {PromotionExtra} from '../../promotions/banner/extra'
import {CouponBar} from '../../promotions/coupon-bar'
import {GroupBar} from '../../promotions/group-bar'
import {PromotionBar} from '../../promotions/promotion-bar'
import {ActionBar} from '../../purchase/action-bar'
import {SkuSheet} from '../../purchase/sku-sheet'

/** The sections in their order. */
export function ItemLayout() {
  const [source, setSource] = useState<Parameters<OpenSkuSheet>[0]>()
  const [isListOpen, setListOpen] = useState(false)
  const open: OpenSkuSheet = (next = 'origin') => setSource(next)
  const close = () => setSource(undefined)
  return (
    <>
      <ItemHeader showTab activeTab="item" onTab={() => {}} />
      <EarnButton />
      <ScrollView>
        <Images />
        <PromotionBanner />
        <BaseInfo />
        <PromotionExtra />
        <CouponBar />
        <PromotionBar />
        <GroupBar isListOpen={isListOpen} setListOpen={setListOpen} openSkuSheet={open} />
        <DeliveryBars openSkuSheet={open} />
        <CommentBar onPress={() => {}} />
        <ShopBar />
        <Description />
        <NotesBar />
      </ScrollView>
      <ActionBar onShow={open} />
      {source && (
        <SkuSheet
          visible
          source={source}
          addCart={async () => {}}
          buyNow={async () => {}}
          onClose={close}
          closeAllModal={close}
        />
      )}
    </>
  )
}
