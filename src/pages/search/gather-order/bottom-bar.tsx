/*
 * Shows the bar below a campaign's goods, with the cart's total, the text from getActivityText if
 * there is one, and a button that opens the cart. The cart comes in as a prop, so the total and
 * the text follow whatever the page has loaded last. Where the button leads depends on the
 * shopping mode and on the screen before.
 */
import {View} from 'react-native'
import type {PartialCart} from '@/api/trade/cart'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {Money} from '@/components/common/money'
import {useGatherParams} from '@/components/search/params'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {useShoppingMode} from '@/services/shopping-mode'
import {createStyle} from '@/utils/style'
import {getActivityText} from './activity-text'

const styles = createStyle({
  total: {flexDirection: 'row', alignItems: 'baseline'},
  label: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  way: {fontSize: 12, lineHeight: 18, color: '$primaryDeep'},
})

export function GatherBar({cart}: {cart: PartialCart | null | undefined}) {
  const {prevScreen} = useGatherParams()
  // The campaign can be null, but only undefined makes getActivityText use its default argument.
  const text = getActivityText(cart?.group?.selectHitCampaign ?? undefined)
  const {isInternal, customerId} = useShoppingMode()
  function openCart() {
    // The staff's malls have their own cart. Staff who order for a customer can also open the cart's page from an item.
    const isFromMall = customerId && !NavigationService.findOpen('Cart')
    // The malls go before prevScreen, so staff reach their mall's cart tab even if prevScreen is
    // "Cart". For a customer's order with the cart's page already open, the later branches decide.
    if (isFromMall) NavigationService.handBack('CustomerMarket', {tabIndex: 2})
    else if (isInternal) NavigationService.handBack('InternalPurchase', {tabIndex: 2})
    else if (prevScreen === 'Cart') NavigationService.handBack('Cart', {})
    else NavigationService.navigate('Main', {screen: 'TabCart'})
  }
  return (
    <BottomBar
      summary={
        <View>
          <View style={styles.total}>
            <Text style={styles.label}>{t('member.search.totalPrice')}</Text>
            <Money amount={cart?.total?.totalAmt} color={themes.$primaryDeep} />
          </View>
          {!!text && <Text style={styles.way}>{text}</Text>}
        </View>
      }
    >
      <BarButton onPress={openCart}>{t('member.search.cart')}</BarButton>
    </BottomBar>
  )
}
