import {View} from 'react-native'
import {LocationButton} from '@/components/shortcuts/location-button'
import {ScanButton} from '@/components/shortcuts/scan-button'
import {SearchEntry} from '@/components/shortcuts/search-entry'
import {ServiceButton} from '@/components/shortcuts/service-button'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  /** Which mall is searched. The staff's own depends on the place. */
  from: 'internal' | 'customerMarket'
  /** What was searched for. */
  word?: string | undefined
  /** No header stands above it. */
  isTop?: boolean
}

/** The ways to search a staff's mall: by word, and by the code on a pack. */
export const MallHead = ({from, word, isTop}: Props) => (
  <View style={isTop && styles.top}>
    {from === 'internal' && (
      <View style={styles.place}>
        <LocationButton variant="market" unknown={t('common.location.failed')} />
        <ServiceButton />
      </View>
    )}
    <View style={styles.search}>
      <SearchEntry text={word || t('common.search.placeholder')} from={from} />
      <ScanButton variant="market" from={from} />
    </View>
  </View>
)
