import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {themes} from '@/utils/style'
import {styles} from './style'

/** The way to customer service, in the bar at the top of a page. */
export const ServiceButton = ({color = themes.$colorIconBase}: {color?: string}) => (
  <Touchable
    aria-label={t('item.actionBar.service')}
    style={styles.button}
    onPress={() => NavigationService.navigate('CustomerService')}
  >
    <Icon type="customer-service" size={22} color={color} />
    <Text style={[styles.word, {color}]}>{t('common.float.service')}</Text>
  </Touchable>
)
