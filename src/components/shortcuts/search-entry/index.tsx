import {View} from 'react-native'
import {Touchable} from '@/components/common/touchable'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

interface Props {
  /** What the operator suggests searching for. */
  word: string
  /** The page's name where searches are counted. */
  from: string
}

/** Looks like a search field, and leads to the page that has one. It takes the free width of a row, which gives it its ground. */
export function SearchEntry({word, from}: Props) {
  const text = word || t('home.search.placeholder')
  return (
    <Touchable
      aria-label={`${t('home.search.label')} ${text}`}
      style={styles.reach}
      onPress={() => NavigationService.navigate('SearchPop', {from})}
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
