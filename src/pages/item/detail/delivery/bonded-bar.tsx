/*
 * Draws the stops of an imported item as a row of icons with a line between neighbours. The origin
 * comes from the item's static data and the city from the address now in use, so another address
 * changes the last stop.
 */
import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {Bar} from '../bar'
import {useItemDetail} from '../data/context'
import {STEP_COLOUR, STEP_ICON, styles} from './style'

/** The way of an imported item through a bonded warehouse to the buyer. */
export function BondedBar() {
  const {staticData, addressInfo} = useItemDetail()
  // `as const` keeps the icon names as literals. They also serve as keys, so each must occur once.
  const steps = [
    {icon: 'global-fill', text: `${staticData.itemInfo.productOrigin ?? ''}${t('trade.itemDetail.entrance')}`},
    {icon: 'warehouse-fill', text: t('trade.itemDetail.warehouse')},
    {icon: 'location-fill', text: addressInfo.city},
  ] as const
  return (
    <Bar label={t('trade.itemDetail.Service')}>
      <>
        <Text style={styles.text}>{t('trade.itemDetail.Service.by')}</Text>
        <View style={styles.way}>
          {steps.map(({icon, text}, index) => (
            <View key={icon} style={styles.step}>
              {index > 0 && <View style={styles.line} />}
              <Icon type={icon} size={STEP_ICON} color={icon === 'global-fill' ? STEP_COLOUR : undefined} />
              <Text style={styles.stepText}>{text}</Text>
            </View>
          ))}
        </View>
      </>
    </Bar>
  )
}
