import {View} from 'react-native'
import {Touchable} from '@/components/common/touchable'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

interface Props {
  /** The word that the operator suggests. Searching with an empty field finds it. */
  word?: string
  text?: string
  /** The page's name in the statistics of searches. */
  from: string
}

/** Looks like a search field, and opens the page that has one. It fills its row, which must have a background. */
export function SearchEntry({word, text = word || t('home.search.placeholder'), from}: Props) {
  return (
    <Touchable
      aria-label={`${t('home.search.label')} ${text}`}
      style={styles.reach}
      onPress={() => NavigationService.push('SearchPop', {from, defaultWord: word})}
    >
      <View style={styles.box}>
        <KitIcon name="search" size={16} />
        <Text numberOfLines={1} style={styles.word}>
          {text}
        </Text>
      </View>
    </Touchable>
  )
}
