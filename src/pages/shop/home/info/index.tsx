/*
 * Shows the facts about a store in three sections: address, phone and licences, then the hours,
 * then the introduction. Everything comes from the shop that the caller has already loaded, so
 * nothing is requested here. Missing values turn into a dash, an empty text or a message, and so
 * each row stays in its place. Presses lead to a call or to the page with the licences.
 */
import {View} from 'react-native'
import type {ShopDetail} from '@/api/item/shop'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {InfoRow} from '@/components/common/info-row'
import {Section, Sections} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {callStore} from '@/components/shop/call-store'
import {hoursOf} from '@/components/shop/store-card/facts'
import {themes} from '@/constants/themes'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {createStyle} from '@/utils/style'
import {Introduction} from './introduction'

/**
 * The negative margin cancels the padding of `call` in the layout. The 20-point icon thus gets a
 * touch area of 44 points without making the row higher.
 */
const styles = createStyle({
  row: {flexDirection: 'row', alignItems: 'center'},
  fact: {flex: 1},
  call: {padding: 12, margin: -12},
})

const icon = (type: IconType) => <Icon type={type} size={18} color={themes.$colorIconBase} />

/**
 * `address` may be an object with a full address, a plain text or missing. The full address wins.
 * Otherwise the text and `detailAddress` are joined, so "A Road" and "8" give "A Road8", and the
 * message appears only if both are empty.
 */
function addressOf({address, detailAddress}: ShopDetail) {
  if (address && typeof address !== 'string' && address.fullAddress) return address.fullAddress
  const start = typeof address === 'string' ? address : ''
  return `${start}${detailAddress ?? ''}` || t('shop.info.noAddress')
}

export function StoreInfo({shop}: {shop: ShopDetail}) {
  const {id: shopId, name, mobile, rapidStartTime, rapidEndTime, desc} = shop
  // Delivery hours need both ends. With only one of them a dash is shown rather than half a range.
  const deliveryHours =
    rapidStartTime && rapidEndTime ? hoursOf({openTime: rapidStartTime, closeTime: rapidEndTime}) : '-'
  return (
    <Sections>
      <Section>
        <InfoRow icon={icon('outlet')} label={name ?? ''} />
        <InfoRow icon={icon('positioning')} label={addressOf(shop)} />
        <View style={styles.row}>
          <InfoRow icon={icon('telephone')} label={t('shop.info.phone', {mobile: mobile ?? ''})} style={styles.fact} />
          <Touchable aria-label={t('shop.info.callStore')} style={styles.call} onPress={() => callStore(mobile)}>
            <Icon type="call" size={20} color={themes.$primaryFill} />
          </Touchable>
        </View>
        <InfoRow
          icon={icon('yuangongrenzheng')}
          label={t('shop.info.licences')}
          onPress={() => NavigationService.navigate('ShopQualificationInfo', {shopId})}
        />
      </Section>
      <Section>
        <InfoRow icon={icon('delivery')} label={t('shop.info.deliveryHours', {hours: deliveryHours})} />
        <InfoRow icon={icon('one-hour')} label={t('shop.info.openingHours', {hours: hoursOf(shop) || '-'})} />
      </Section>
      <Section title={t('shop.info.introduction')}>
        <Introduction text={desc || t('shop.info.noIntroduction')} />
      </Section>
    </Sections>
  )
}
