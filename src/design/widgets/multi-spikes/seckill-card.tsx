import {memo} from 'react'
import {View} from 'react-native'
import type {CampaignGoods} from '@/api/item/product'
import {FormerPrice} from '@/components/common/former-price'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {MarkedProductImage} from '@/components/common/marked-product-image'
import {ProductName} from '@/components/common/product-name'
import {Touchable} from '@/components/common/touchable'
import {openItem} from '@/components/product/card-parts/open-item'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatPrice} from '@/utils/price'
import {styles} from './style'
import type {Session} from './use-sessions'

/** Each part is shown unless its setting is false. */
export interface CardSettings {
  showItemName?: boolean
  showItemPrice?: boolean
  showItemOriginalPrice?: boolean
  showStock?: boolean
}

interface Props {
  goods: CampaignGoods
  status: Session['status']
  settings: CardSettings
}

export const SeckillCard = memo(function SeckillCard({goods, status, settings}: Props) {
  const {shopItemId, shopId, skuName, image, salePrc, originalPrc, availabilityQty} = goods.shopSkuTO
  const {medicineType, promotionDiscountTO} = goods
  const price = promotionDiscountTO?.payAmount || salePrc
  const stock = availabilityQty == null ? undefined : Math.max(availabilityQty, 0)
  return (
    <Touchable role="link" style={styles.card} onPress={() => openItem({id: shopItemId, shopId})}>
      <MarkedProductImage item={{mainImage: image, medicineType}} hasSmallMarks style={styles.picture} />
      <View style={styles.words}>
        <View>
          {settings.showItemName !== false && <ProductName name={skuName ?? ''} style={styles.name} />}
          {settings.showStock !== false && stock !== undefined && (
            <Text style={styles.stock}>
              {`${t('design.multiSpikes.stockLeft')}${stock}${t('design.multiSpikes.pieces')}`}
            </Text>
          )}
        </View>
        <View style={styles.foot}>
          <View>
            {settings.showItemPrice !== false && <Text style={styles.price}>{formatPrice({price})}</Text>}
            {settings.showItemOriginalPrice !== false && (
              <FormerPrice former={originalPrc} price={price} medicineType={medicineType} style={styles.original} />
            )}
          </View>
          <StateButton status={status} isSoldOut={stock === 0} />
        </View>
      </View>
    </Touchable>
  )
})

/** This isn't a real button: the whole card opens the item. */
function StateButton({status, isSoldOut}: Pick<Props, 'status'> & {isSoldOut: boolean}) {
  if (status === 'ACTIVE' && isSoldOut) {
    return (
      <View style={[styles.button, styles.greyButton]}>
        <Text style={[styles.buttonText, styles.greyText]}>{t('common.product.mark.soldOut')}</Text>
      </View>
    )
  }
  return (
    <GradientWrapper start="#A678DB" end="#7E4DBF" style={styles.button}>
      <Text style={styles.buttonText}>
        {t(status === 'ACTIVE' ? 'design.multiSpikes.immediatelySnappedUp' : 'design.multiSpikes.notStart')}
      </Text>
    </GradientWrapper>
  )
}
