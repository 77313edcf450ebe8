/*
 * Draws the bar above the orders: the store's name, which leads to the choice of another, and a
 * search button. While a search is active, a second row shows its text and a button that ends it.
 * Opening the sheet and choosing a store are left to the page, but ending the search goes straight
 * to the shared choice.
 */
import {View} from 'react-native'
import {HeaderButton} from '@/components/common/header/header-button'
import {Icon} from '@/components/common/icon'
import {Arrow} from '@/components/common/section/arrow'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {searchAtDesk} from '@/pages/order-management/shared/chosen-store'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  name: string | null | undefined
  /** The text that staff have searched for. */
  word: string | undefined
  onChoose: () => void
  onSearch: () => void
}

/**
 * An empty `word` hides the second row just as `undefined` does. Its button searches for an empty
 * text without the page's `search`, so the count of searches stays the same and the chosen
 * sub-tabs are kept.
 */
export const StoreBar = ({name, word, onChoose, onSearch}: Props) => (
  <>
    <View style={styles.bar}>
      <Touchable style={styles.store} onPress={onChoose}>
        <Icon type="gps" size={18} color={themes.$primaryColor} />
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Arrow />
      </Touchable>
      <HeaderButton icon="search" label={t('home.search.label')} onPress={onSearch} />
    </View>
    {!!word && (
      <View style={[styles.bar, styles.search]}>
        <Text numberOfLines={1} style={styles.word}>
          {t('orderManagement.desk.searched', {word})}
        </Text>
        <HeaderButton label={t('common.action.viewAll')} style={styles.viewAll} onPress={() => void searchAtDesk('')} />
      </View>
    )}
  </>
)
