/*
 * Shows the goods linked to the article as a row of small pictures, which leads to
 * `AssociatedProduct` with the article's id. The goods come from the shared written article, so
 * the row keeps no copy of its own.
 */
import {View} from 'react-native'
import {InfoRow} from '@/components/common/info-row'
import {ProductImage} from '@/components/common/product-image'
import {Section} from '@/components/common/section'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {offeredPicture} from '@/utils/picture-url'
import {useWritten} from '../shared/written-article'
import {styles} from './style'

const MOST_SHOWN = 4

export function LinkedProducts({id}: {id: number | undefined}) {
  const {products} = useWritten(id)
  // Missing products count as none. Then `value` is false, and `products!` is never reached.
  const {length = 0} = products ?? []
  // Up to four goods are all visible, so the label needs no number. With six, four pictures show
  // and the label gets `length: 6`.
  const label =
    length > MOST_SHOWN
      ? t('contentArea.postArticle.productQuantity', {length})
      : t('contentArea.postArticle.productNoQuantity')
  // Inside the `map`, `id` is the product's and hides the article's, which `onPress` uses.
  return (
    <Section>
      <InfoRow
        label={label}
        placeholder={t('trade.asApply.placeholder')}
        value={
          length > 0 && (
            <View style={styles.products}>
              {products!.slice(0, MOST_SHOWN).map(({id, mainImage, medicineType}) => (
                <ProductImage key={id} src={offeredPicture(mainImage, medicineType)} size={30} style={styles.product} />
              ))}
            </View>
          )
        }
        onPress={() => NavigationService.navigate('AssociatedProduct', {id})}
      />
    </Section>
  )
}
