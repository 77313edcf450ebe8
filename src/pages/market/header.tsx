/*
 * Draws the top of the market page: a first row with the mall's title or the shopper's location,
 * and a second one with a label and the search box. `isOnlineMall` decides the look of both rows,
 * with white on a filled background for the online mall. The search box shows the default word
 * that `useMerchantWords` supplies.
 */
import {memo} from 'react'
import {View} from 'react-native'
import {useFollowStatusBar} from '@/components/common/header/use-follow-status-bar'
import {OnlineMallTitle} from '@/components/common/mall-logo'
import {LocationButton} from '@/components/shortcuts/location-button'
import {ScanButton} from '@/components/shortcuts/scan-button'
import {SearchEntry} from '@/components/shortcuts/search-entry'
import {ServiceButton} from '@/components/shortcuts/service-button'
import {themes} from '@/constants/themes'
import {icons} from '@/images/home'
import {LightStatusBar} from '@/kit/light-status-bar'
import {Text} from '@/kit/text'
import {Vector} from '@/platform/vector'
import {t} from '@/services/intl'
import {isNarrowPhone} from '@/utils/scale'
import {styles} from './style'
import {useMerchantWords} from './use-merchant-words'

/**
 * Thanks to `memo`, a new render of the page reaches the header only if `isOnlineMall` changes.
 * New search words still get through, because they come from a hook inside it.
 */
export const MarketHeader = memo(function MarketHeader({isOnlineMall}: {isOnlineMall: boolean}) {
  useFollowStatusBar()
  const {defaultWord} = useMerchantWords()

  return (
    <View testID="market-header" style={[styles.header, isOnlineMall && styles.filled]}>
      {isOnlineMall && <LightStatusBar />}
      <View style={styles.top}>
        {isOnlineMall ? <OnlineMallTitle /> : <LocationButton variant="market" from="home" />}
        <ServiceButton color={isOnlineMall ? themes.$white : undefined} />
      </View>
      <View style={styles.row}>
        <Label color={isOnlineMall ? themes.$white : themes.$primaryDeep} />
        <View style={[styles.search, isOnlineMall && styles.whiteSearch]}>
          <SearchEntry word={defaultWord} from="商城" />
          <ScanButton variant="market" />
        </View>
      </View>
    </View>
  )
})

/** On a narrow phone the label's text would leave the search box too little room. */
const HAS_WORDS = !isNarrowPhone

/**
 * `fill` comes after the spread, so the given colour wins over one that the path may bring along.
 * Only the icon's first path is drawn. On a narrow phone the icon stands alone.
 */
const Label = ({color}: {color: string}) => (
  <View style={styles.label}>
    <Vector viewBox="0 0 1024 1024" paths={[{...icons.courier[0], fill: color}]} style={styles.courier} />
    {HAS_WORDS && <Text style={[styles.labelText, {color}]}>{t('member.basic.market')}</Text>}
  </View>
)
