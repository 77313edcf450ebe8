/*
 * Lists the chosen products in a bottom sheet, each with a button to remove it. The sheet has no
 * list of its own: `onRemove` reports an id, and the row disappears when the parent passes a
 * shorter `chosen`. After the last one, a notice takes the place of the rows.
 */
import {View} from 'react-native'
import type {FrontItem} from '@/api/item/search'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {NoData} from '@/components/common/no-data'
import {Touchable} from '@/components/common/touchable'
import {productNameOf} from '@/components/product/card-parts/name'
import {themes} from '@/constants/themes'
import {KitIcon} from '@/kit/icon'
import {t} from '@/services/intl'
import {ProductRow} from './product-row'
import {styles} from './style'

interface Props {
  visible: boolean
  onClose: () => void
  chosen: readonly FrontItem[]
  onRemove: (id: number) => void
}

/**
 * `visible` and `onClose` reach the sheet unchanged through `sheet`. The remove button shows only
 * an icon, so its label names the product, which also tells the rows apart.
 */
export const ChosenSheet = ({chosen, onRemove, ...sheet}: Props) => (
  <BottomSheet {...sheet} title={t('contentArea.associatedProduct.selectedProduct')} maskClosable style={styles.sheet}>
    {chosen.map((item) => (
      <View key={item.id} style={styles.chosen}>
        <ProductRow item={item} />
        <Touchable
          aria-label={`${t('common.action.delete')} ${productNameOf(item)}`}
          style={styles.remove}
          onPress={() => onRemove(item.id)}
        >
          <KitIcon name="ashcan" size={20} color={themes.$colorIconBase} />
        </Touchable>
      </View>
    ))}
    {!chosen.length && <NoData kind="products" size="small" text={t('design.rankingList.temporarilyNoData')} />}
  </BottomSheet>
)
