/*
 * Draws hours, minutes and seconds in filled boxes with colons between them, and the days in front
 * if there are any. The parts arrive as padded strings, so `Number` turns "00" into a 0 that hides
 * the days, and "02" into 2.
 */
import {Fragment} from 'react'
import {View} from 'react-native'
import type {ColorValue} from 'react-native'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import type {RestTime} from '.'
import {styles} from './style'

interface Props extends RestTime {
  color: ColorValue
}

export const TimeBoxes = ({d, h, m, s, color}: Props) => (
  <View style={styles.row}>
    {Number(d) > 0 && <Text style={[styles.days, {color}]}>{t('common.days', {day: Number(d)})}</Text>}
    {[h, m, s].map((value, place) => (
      <Fragment key={place}>
        {place > 0 && <Text style={[styles.colon, {color}]}>:</Text>}
        <View style={[styles.box, {backgroundColor: color}]}>
          <Text style={styles.digits}>{value}</Text>
        </View>
      </Fragment>
    ))}
  </View>
)
