/*
 * Draws what looks like a search field, above the categories. Nothing is typed here: a tap opens
 * the search page, and the scan button beside it handles its own taps.
 */
import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {ScanButton} from '@/components/shortcuts/scan-button'
import {themes} from '@/constants/themes'
import {useSearchWords} from '@/hooks/use-search-words'
import {Text} from '@/kit/text'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {searchStyle as styles} from './style'

export function SearchRow() {
  const {designScope, searchPlatformCommonWords} = useCommonData()
  // Both values are joined into one string, so a change of either gives the hook a new argument.
  const {defaultWord} = useSearchWords(`${designScope} ${searchPlatformCommonWords.defaultWord}`)

  // An empty or missing default word gives way to the fixed placeholder.
  return (
    <View style={styles.row}>
      <View style={styles.pill}>
        <Touchable style={styles.field} onPress={() => NavigationService.push('SearchPop')}>
          <Icon type="search" size={18} color={themes.$colorIconAssist} />
          <Text numberOfLines={1} style={styles.word}>
            {defaultWord || t('home.search.placeholder')}
          </Text>
        </Touchable>
        <ScanButton />
      </View>
    </View>
  )
}
