import {View} from 'react-native'
import {LocationButton} from '@/components/shortcuts/location-button'
import {ScanButton} from '@/components/shortcuts/scan-button'
import {SearchEntry} from '@/components/shortcuts/search-entry'
import {ServiceButton} from '@/components/shortcuts/service-button'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  /** The mall to search in. "internal" also shows the place, on which its goods depend. */
  from: 'internal' | 'customerMarket'
  word?: string | undefined
  /** Whether this row is the top of the screen, without a header above it. */
  isTop?: boolean
}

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
