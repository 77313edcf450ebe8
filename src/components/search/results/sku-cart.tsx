import {View} from 'react-native'
import {postApiTradeCartBatchAdd} from '@/api/trade/cart'
import type {FrontItem} from '@/api/item/search'
import type {ShopSku} from '@/api/item/product'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {useAddToCart} from '@/components/product/add-cart/use-add-to-cart'
import {productNameOf} from '@/components/product/card-parts/name'
import {ItemSkuModal} from '@/components/product/sku-modal'
import {byId, useSendEach} from '@/hooks/use-send-once'
import {useSheet} from '@/hooks/use-sheet'
import {Toast} from '@/kit/toast'
import {refresh} from '@/services/common-data'
import {t} from '@/services/intl'
import {asChosenCampaign} from '@/utils/campaign'
import {createStyle} from '@/utils/style'

interface Props {
  item: FrontItem
  campaign: {id: number; groupType?: string | undefined}
  onAdded?: (() => void) | undefined
}

const styles = createStyle({
  box: {position: 'absolute', top: 0, right: 0},
  // The area to press is as large as a thumb needs, but ends at the card's edge. On phones, `zIndex` lifts it above the
  // next line, which would take its presses.
  reach: {zIndex: 1, padding: 10, paddingRight: 8, margin: -10, marginRight: -8},
  disc: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: '$primaryFill',
  },
})

/** A button in a card's corner. It puts a pack of the item into the cart, for a campaign. */
export function SkuCart({item, campaign, onAdded}: Props) {
  const {key, open, ...sheet} = useSheet()
  const cart = useAddToCart(postApiTradeCartBatchAdd)
  const [add, isAdding] = useSendEach(byId, async ({id: shopSkuId, salePrc}: ShopSku) => {
    const line = {shopSkuId, skuQty: 1, snapshotPrc: salePrc ?? undefined, ...asChosenCampaign(campaign)}
    if (!(await cart.add(line))) return void Toast.info(t('common.product.addFailed'))
    Toast.success(t('trade.payResult.addShoppingSuccess'), 1)
    onAdded?.()
    void refresh('cartCount')
  })

  const campaignSkuIds = new Set(item.campaigns?.flatMap(({skus}) => skus?.map(({skuId}) => skuId) ?? []))
  return (
    <View style={styles.box}>
      {/* This is never `disabled`, because a disabled button lets the press through to the card. */}
      <Touchable
        aria-label={t('common.product.addToCart', {name: productNameOf(item)})}
        aria-busy={isAdding}
        style={styles.reach}
        onPress={() => {
          cart.look()
          open()
        }}
      >
        <View style={styles.disc}>
          <Icon type="cart" size={14} color="#fff" />
        </View>
      </Touchable>
      {key > 0 && (
        <ItemSkuModal
          key={key}
          {...sheet}
          options={{fetchStaticParams: {shopItemId: item.id}}}
          defaultShopSkuId={item.defaultSkuId ?? undefined}
          itemProps={{mainImage: item.mainImage, medicineType: item.medicineType}}
          filterSkuList={campaignSkuIds.size ? (skus) => skus.filter(({id}) => campaignSkuIds.has(id)) : undefined}
          handleSubmit={({selectedSku}) => selectedSku && add(selectedSku)}
        />
      )}
    </View>
  )
}
