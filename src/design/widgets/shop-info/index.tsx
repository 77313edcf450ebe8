import type {ShopRecord} from '@/api/item/shop'
import {ShopBriefCard} from '@/components/shop/shop-brief-card'
import type {DesignWidgetProps} from '@/design/engine/types'

/** The shop to which the page belongs. */
export default function ShopInfoWidget({serviceDatas}: DesignWidgetProps<{}, ShopRecord>) {
  return <ShopBriefCard shopInfo={serviceDatas._DATA_} />
}
