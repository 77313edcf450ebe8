import {HeaderButton} from '@/components/common/header/header-button'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {useShoppingMode} from '@/services/shopping-mode'
import {styles} from './style'

const open = () => NavigationService.navigate('CustomerService')

/** Hidden while staff order for a customer, because the service would take them for that customer. */
export const ServiceIcon = () =>
  !useShoppingMode().customerId && (
    <HeaderButton icon="customer-service" label={t('item.actionBar.service')} onPress={open} />
  )

/** A button with a text, for the right end of a mall's first rows. */
export const ServiceButton = ({color = themes.$colorIconBase}: {color?: string}) => (
  <Touchable aria-label={t('item.actionBar.service')} style={styles.button} onPress={open}>
    <Icon type="customer-service" size={22} color={color} />
    <Text style={[styles.word, {color}]}>{t('common.float.service')}</Text>
  </Touchable>
)
