/*
 * Renders the selling shop of an order as a section with its name, address and a button that
 * phones its mobile number. A missing name becomes an empty title.
 */
import type {SellingShop} from '@/api/trade/order'
import {IconButton} from '@/components/common/icon-button'
import {Place} from '@/components/common/place'
import {Section} from '@/components/common/section'
import {callStore} from '@/components/shop/call-store'
import {themes} from '@/constants/themes'
import {t} from '@/services/intl'

interface Props {
  shop: SellingShop | null | undefined
}

export function Store({shop}: Props) {
  // Without a shop not even the empty section is rendered, so callers may pass null or undefined.
  if (!shop) return null
  return (
    <Section>
      <Place icon="outlet-fill" title={shop.shopName ?? ''} detail={shop.address?.detailAddress}>
        <IconButton
          type="telephone"
          label={t('order.detail.contactShopTel')}
          icon={{size: 28}}
          iconColor={themes.$primaryColor}
          onPress={() => callStore(shop.mobile)}
        />
      </Place>
    </Section>
  )
}
