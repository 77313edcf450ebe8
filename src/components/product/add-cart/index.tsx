import {useState} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import type {FrontItem} from '@/api/item/search'
import {postApiTradeCartBatchAddV1} from '@/api/trade/cart'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {productNameOf} from '@/components/product/card-parts/name'
import {CAMPAIGN_SUB_TYPE, CAMPAIGN_SUB_TYPE_ARR} from '@/constants/campaign'
import {themes} from '@/constants/themes'
import {useSendOnce} from '@/hooks/use-send-once'
import {Badge} from '@/kit/badge'
import {Loading} from '@/kit/loading'
import {Toast} from '@/kit/toast'
import {useIsSlow} from '@/kit/use-is-slow'
import {refresh} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {createStyle} from '@/utils/style'
import {useAddToCart} from './use-add-to-cart'

export interface AddCartProps {
  item: Pick<FrontItem, 'name' | 'itemName'> & {
    id: number
    defaultSkuId?: number | null
    salePrc?: number | null
    merchantId?: number | string
  }
  /** The item's campaign. Most campaigns can only be joined on the item's own page, so the card has no button. */
  playType?: string | null
  /** Called once the user has had time to read the message. */
  onAdded?: () => void
  /** Cards of the staff's mall have the button at the bottom. */
  source?: 'InternalPurchase'
  style?: StyleProp<ViewStyle>
}

const READING_MS = 2100
const SIZE = 18

const styles = createStyle({
  // The area that can be pressed is larger than the icon. It reaches less far to the right, where the card may end.
  box: {
    position: 'absolute',
    right: 0,
    padding: 13,
    paddingLeft: 18,
    paddingRight: 8,
    margin: -13,
    marginRight: -8,
  },
  top: {top: 4},
  bottom: {bottom: 0},
  withBadge: {paddingRight: 14}, // The icon makes room for the badge, and the area still ends in the same place.
})

/** A button that puts one piece of an item into the cart. It is drawn in a corner of its parent. */
export function AddCart({item, playType, onAdded, source, style}: AddCartProps) {
  const [inCart, setInCart] = useState(0)
  const cart = useAddToCart(postApiTradeCartBatchAddV1)
  const [add, isAdding] = useSendOnce(async () => {
    const line = {
      shopSkuId: item.defaultSkuId || item.id,
      skuQty: 1,
      snapshotPrc: item.salePrc ?? undefined,
      merchantId: item.merchantId,
    }
    const count = Number(await cart.add(line))
    if (!(count > 0)) return void Toast.info(t('common.product.addFailed'))
    setInCart(count)
    Toast.info(t('trade.payResult.addShoppingSuccess'))
    if (onAdded) setTimeout(onAdded, READING_MS)
    void refresh('cartCount')
  })
  const isSlow = useIsSlow(isAdding)
  if (playType && playType !== CAMPAIGN_SUB_TYPE.straightDown && CAMPAIGN_SUB_TYPE_ARR.includes(playType)) return null

  const hasBadge = inCart > 0 && NavigationService.getCurrentNav()?.name === 'InternalPurchase'
  const icon = isSlow ? <Loading size={SIZE} /> : <Icon type="cart" size={SIZE} color={themes.$primaryFill} />
  return (
    <Touchable
      style={[styles.box, source ? styles.bottom : styles.top, hasBadge && styles.withBadge, style]}
      aria-label={t('common.product.addToCart', {name: productNameOf(item)})}
      onPressIn={cart.look}
      onPress={add}
    >
      {hasBadge ? <Badge text={inCart}>{icon}</Badge> : icon}
    </Touchable>
  )
}
