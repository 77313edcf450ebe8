/*
 * Tells the shopper that a search found nothing, and offers ways to go on: customer service, a
 * request for the product, and a call to the hotline if the app's configuration has a number.
 */
import {ScrollView} from 'react-native'
import {NoData} from '@/components/common/no-data'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {useAppConfig} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {useShoppingMode} from '@/services/shopping-mode'
import {callPhone} from '@/utils/call-phone'
import {styles} from './style'

export function SearchEmpty({isShops}: {isShops: boolean}) {
  const {contactPhone} = useAppConfig()
  const {customerId} = useShoppingMode()
  // For shops, `hint` is false and no tip is passed. With a `customerId`, the first action is
  // false too, which leaves only the request for a product.
  return (
    <ScrollView contentContainerStyle={styles.emptyPage}>
      <NoData
        kind="search"
        text={t(isShops ? 'member.search.emptyShopText' : 'member.search.emptyItemText')}
        hint={!isShops && t('member.search.emptyTip')}
        actions={[
          !customerId && {
            text: t('member.search.onlineService'),
            // No login is checked here. A guest who presses the other action still meets the login
            // page first, as the test of an empty search shows.
            onPress: () => NavigationService.navigate('CustomerService'),
          },
          {text: t('user.home.service.needs'), onPress: () => NavigationService.navigate('NeedRegister')},
        ]}
      />
      {!!contactPhone && (
        <Touchable style={styles.hotline} onPress={() => callPhone(contactPhone)}>
          <Text style={styles.hotlineText}>
            {t('user.home.hotline', {phone: <Text style={styles.hotlineNumber}>{contactPhone}</Text>})}
          </Text>
        </Touchable>
      )}
    </ScrollView>
  )
}
