/*
 * Shows the pack of a line and the entry to its promotions, and opens a sheet for each. Both
 * sheets work from the line's current data. A new pack is sent through `change` from the cart's
 * context, while `PromotionSheet` gets the line's id and the promotions found by
 * `getPromotionInfo`.
 */
import {View} from 'react-native'
import {postApiTradeCartUpdateSku} from '@/api/trade/cart'
import type {CartLine} from '@/api/trade/cart'
import {useCartActions} from '@/components/cart/context'
import {Touchable} from '@/components/common/touchable'
import {ItemSkuModal} from '@/components/product/sku-modal'
import {themes} from '@/constants/themes'
import {useSheet} from '@/hooks/use-sheet'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {isReward} from './labels'
import {PromotionSheet} from './promotion-sheet'
import {getPromotionInfo} from './promotions'
import {styles} from './style'

export function Choices({line, isValid}: {line: CartLine; isValid: boolean}) {
  const {change} = useCartActions()
  // `key` is renamed because it has two uses here: at 0 the sheet isn't mounted at all, and each
  // new value mounts it afresh, without the choices of the last opening.
  const {key: packs, open: openPacks, ...packSheet} = useSheet()
  const {key: promotions, open: openPromotions, ...promotionSheet} = useSheet()
  const {id, sku, item} = line
  // The values 标准款 and 常规袖带 become "标准款；常规袖带". A missing or empty list gives a falsy result, and
  // then no pack is drawn.
  const attributes = sku?.attributes?.map(({attrVal}) => attrVal).join('；')
  const info = getPromotionInfo(line)
  // One promotion of either kind is enough, but an invalid line never offers them.
  const hasPromotions = isValid && info.shopPromotionList.length + info.platformPromotionList.length > 0
  const hasArrow = isValid && !isReward(line)
  if (!attributes && !hasPromotions) return null

  // The line keeps its `id` and only its `shopSkuId` is replaced. `becomes` announces this to the
  // cart while the request is under way, and `change` supplies the common parameters.
  const changeSku = (shopSkuId: number) =>
    change({
      lines: [{id, becomes: 'another one'}],
      request: (common) => postApiTradeCartUpdateSku({...common, cartLine: {id, shopSkuId}}),
    })
  // The pack sheet may submit without a `selectedSku`, and then nothing is sent.
  return (
    <View style={styles.choices}>
      {!!attributes && (
        <Touchable style={styles.choiceReach} onPress={openPacks}>
          <View style={[styles.pack, hasArrow && styles.packChip]}>
            <Text numberOfLines={1} style={styles.packText}>
              {attributes}
            </Text>
            {hasArrow && <KitIcon name="down" size={10} color={themes.$colorTextSecondary} />}
          </View>
        </Touchable>
      )}
      {hasPromotions && (
        <Touchable style={styles.promotions} onPress={openPromotions}>
          <Text style={styles.promotionsText}>{t('trade.cart.table.changePromotionLabel')}</Text>
          <KitIcon name="down" size={12} color={themes.$colorTextSecondary} />
        </Touchable>
      )}

      {packs > 0 && (
        <ItemSkuModal
          key={`packs ${packs}`}
          {...packSheet}
          options={{fetchStaticParams: {shopItemId: item?.id}}}
          defaultShopSkuId={sku?.id}
          itemProps={{mainImage: item?.mainImage, image: sku?.image, medicineType: item?.medicineType}}
          handleSubmit={({selectedSku}) => selectedSku && changeSku(selectedSku.id)}
        />
      )}
      {promotions > 0 && (
        <PromotionSheet key={`promotions ${promotions}`} {...promotionSheet} data={info} cartLineId={id} />
      )}
    </View>
  )
}
