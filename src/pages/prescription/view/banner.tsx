/*
 * Draws the coloured banner of a prescription, with the name of its status and, in some states, an
 * icon on a disc. The colours, the name and the icon all derive from the demand, so nothing has to
 * be kept in step.
 */
import {View} from 'react-native'
import type {PrescriptionDemand} from '@/api/item/purchase'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {isReady, isUsed, statusMap} from '@/components/pharmacy/demands/status'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

export function Banner({demand}: {demand: PrescriptionDemand}) {
  // For a status that has no entry in the map, the heading stays empty.
  const name = statusMap[demand.status]
  const icon = iconOf(demand)
  // A demand that is ready to buy stands out in orange, and the others take the colours of the
  // theme.
  const [start, end] = isReady(demand) ? ['#CE480C', '#E2622F'] : [themes.$linearStart, themes.$primaryFill]
  return (
    <GradientWrapper start={start} end={end} locations={themes.$linearLocations} style={styles.banner}>
      <Text role="heading" style={styles.status}>
        {name && t(name)}
      </Text>
      {icon && (
        <View style={styles.disc}>
          <Icon type={icon} size={40} color={themes.$white} />
        </View>
      )}
    </GradientWrapper>
  )
}

/**
 * Without an icon the banner leaves out the disc as well.
 */
function iconOf(demand: PrescriptionDemand): IconType | undefined {
  if (isReady(demand)) return 'chufangxuqiudan'
  if (isUsed(demand)) return 'finish'
  return demand.status === 'EXPIRED' ? 'pre-sale' : undefined
}
