import {View} from 'react-native'
import {Touchable} from '@/components/common/touchable'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

interface Props {
  /** What the operator suggests. Who types nothing searches for it. */
  word?: string
  /** In place of a suggestion: what can be searched, or was searched for last. */
  text?: string
  /** The page's name where searches are counted. */
  from: string
}

/** Looks like a search field, and leads to the page that has one. It takes the free width of a row, which gives it its ground. */
export function SearchEntry({word, text = word || t('home.search.placeholder'), from}: Props) {
  return (
    <Touchable
      aria-label={`${t('home.search.label')} ${text}`}
      style={styles.reach}
      onPress={() => NavigationService.navigate('SearchPop', {from, defaultWord: word})}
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
