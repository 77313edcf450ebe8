/*
 * Draws the shop's logo, name and description with a link to edit them. It keeps a shop that is
 * loading, one that failed to load and one that was never set up apart, so nobody is told that
 * their shop has no name before the backend has answered.
 */
import {View} from 'react-native'
import type {DistributionShop} from '@/api/distribute/shop'
import {Icon} from '@/components/common/icon'
import {ProductImage} from '@/components/common/product-image'
import {SkeletonBlock} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

interface Props {
  /**
   * Null is an answer without a shop and gets the text for a missing name. Undefined is no answer,
   * and the name then stays blank.
   */
  shop: DistributionShop | null | undefined
  /**
   * Decides before `shop` does: while true, a skeleton stands in for the name and description. The
   * edit link is there in any case.
   */
  isPending: boolean
}

export function ShopHead({shop, isPending}: Props) {
  const {logo, name, desc} = shop ?? {}
  return (
    <View style={styles.shop}>
      <View style={[styles.logo, !logo && styles.noLogo]}>
        {logo ? <ProductImage src={logo} size={48} /> : <Icon type="store" size={28} color={themes.$primaryDeep} />}
      </View>
      {isPending ? (
        <View style={styles.words}>
          <SkeletonBlock width="50%" />
        </View>
      ) : (
        <View style={styles.words}>
          <Text numberOfLines={1} style={styles.name}>
            {name || (shop !== undefined && t('distribution.shop.noSet'))}
          </Text>
          {!!desc && (
            <Text numberOfLines={2} style={styles.desc}>
              {desc}
            </Text>
          )}
        </View>
      )}
      <Touchable style={styles.edit} onPress={() => NavigationService.navigate('DistributionShopEdit')}>
        <Icon type="edit" size="xs" color={themes.$darkGray} />
        <Text style={styles.editText}>{t('common.action.edit')}</Text>
      </Touchable>
    </View>
  )
}
