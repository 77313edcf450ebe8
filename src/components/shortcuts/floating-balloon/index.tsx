import {Pressable} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Float} from '@/components/shortcuts/float'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {themes} from '@/utils/style'
import {SIZE, styles} from './style'

interface Props {
  tabBarHeight?: number
  /** Where it begins: a page that has something to press there gives it another place. */
  top?: number
}

/** The way to customer service, which floats over a page. It stands directly in the page's frame. */
export const FloatingBalloon = ({tabBarHeight = 20, top = 270}: Props) => (
  <Float size={SIZE} top={top} gaps={{left: 10, right: 37}} tabBarHeight={tabBarHeight + 10} zIndex={9999}>
    <Pressable
      role="button"
      aria-label={t('item.actionBar.service')}
      style={styles.disc}
      onPress={() => NavigationService.navigate('CustomerService')}
    >
      <Icon type="customer-service" size={24} color={themes.$primaryColor} />
      <Text style={styles.text}>{t('common.float.service')}</Text>
    </Pressable>
  </Float>
)
