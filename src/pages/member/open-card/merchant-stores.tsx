/*
 * Shows one merchant of the store choice: a head with the name and a link to the merchant's other
 * stores, and below it the stores nearby as radio choices. It keeps no choice of its own. A press
 * hands the whole store record to onChoose, and chosenId comes back from the page to mark the
 * store.
 */
import {View} from 'react-native'
import type {MerchantWithShops, ShopRecord} from '@/api/item/shop'
import {NoData} from '@/components/common/no-data'
import {Touchable} from '@/components/common/touchable'
import {StoreChoice} from '@/components/shop/store-choice'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {CardGround} from '@/pages/member/shared/card/ground'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'
import {styles} from './style'

interface Props {
  merchant: MerchantWithShops
  gift: Pick<RouteParams['MemberChooseRegisterShop'], 'ApplyCardOfGiftCampaignId' | 'merchantIdByCard'>
  chosenId: number | undefined
  onChoose: (store: ShopRecord) => void
}

export function MerchantStores({merchant, gift, chosenId, onChoose}: Props) {
  // The list of stores may be missing or empty. Then a small NoData fills its place, while the
  // head still leads to the other stores.
  const {merchantId, merchantName, weight, frontShopList} = merchant
  // The gift's fields go along because the search page prefers merchantIdByCard to merchantId as
  // soon as there is a campaign.
  const showOthers = () => NavigationService.navigate('MemberChooseRegisterShop', {merchantId, ...gift})
  return (
    <CardGround weight={weight} style={styles.merchant}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.name}>
          {merchantName}
        </Text>
        <Touchable style={styles.others} onPress={showOthers}>
          <Text style={styles.othersText}>{t('member.openCard.otherStores')}</Text>
          <KitIcon name="right" size={12} color="#fff" />
        </Touchable>
      </View>
      <View style={styles.stores}>
        {frontShopList?.length ? (
          frontShopList.map((store, index) => (
            <View key={store.id} style={index > 0 && styles.next}>
              <StoreChoice store={store} isChosen={store.id === chosenId} onPress={() => onChoose(store)} />
            </View>
          ))
        ) : (
          <NoData size="small" />
        )}
      </View>
    </CardGround>
  )
}
