import {View} from 'react-native'
import type {ShopDetail} from '@/api/item/shop'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {InfoRow} from '@/components/common/info-row'
import {Section, Sections} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {callStore} from '@/components/shop/call-store'
import {themes} from '@/constants/themes'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {createStyle} from '@/utils/style'
import {Introduction} from './introduction'

const styles = createStyle({
  row: {flexDirection: 'row', alignItems: 'center'},
  fact: {flex: 1},
  call: {padding: 12, margin: -12},
})

const icon = (type: IconType) => <Icon type={type} size={18} color={themes.$colorIconBase} />

function addressOf({address, detailAddress}: ShopDetail) {
  if (address && typeof address !== 'string' && address.fullAddress) return address.fullAddress
  const start = typeof address === 'string' ? address : ''
  return `${start}${detailAddress ?? ''}` || t('shop.info.noAddress')
}

/** Turns "08:30:00" into "08:30". */
const minuteOf = (time?: string | null) => time?.replace(/^(\d+:\d+):\d+$/, '$1') ?? ''

const between = (from?: string | null, to?: string | null) => `${minuteOf(from)}-${minuteOf(to)}`

export function StoreInfo({shop}: {shop: ShopDetail}) {
  const {id: shopId, name, mobile, rapidStartTime, rapidEndTime, openTime, closeTime, desc} = shop
  const deliveryHours = rapidStartTime && rapidEndTime ? between(rapidStartTime, rapidEndTime) : '-'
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
        <InfoRow icon={icon('one-hour')} label={t('shop.info.openingHours', {hours: between(openTime, closeTime)})} />
      </Section>
      <Section title={t('shop.info.introduction')}>
        <Introduction text={desc || t('shop.info.noIntroduction')} />
      </Section>
    </Sections>
  )
}
