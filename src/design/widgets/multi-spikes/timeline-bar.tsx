import {View} from 'react-native'
import {ProductImage} from '@/components/common/product-image'
import {Touchable} from '@/components/common/touchable'
import type {Picture} from '@/design/engine/types'
import {Tabs} from '@/kit/tabs'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'
import {styles} from './style'
import type {Session} from './use-sessions'

export interface BarSettings {
  logoUrl?: Picture
  timelineBarColor?: string
  notStartedColor?: string
  processingColor?: string
}

interface Props {
  sessions: Session[]
  selected: number
  onSelect: (index: number) => void
  settings: BarSettings
}

const LABELS = {INIT: 'design.multiSpikes.aboutToStart', ACTIVE: 'design.multiSpikes.processing'} as const

export function TimelineBar({sessions, selected, onSelect, settings}: Props) {
  const {logoUrl, timelineBarColor} = settings
  const colours = {INIT: settings.notStartedColor, ACTIVE: settings.processingColor}
  const tabs = sessions.map(({startAt, status}) => ({title: formatDate(startAt, 'custom', 'HH:mm'), status}))
  return (
    <View style={[styles.bar, !!timelineBarColor && {backgroundColor: timelineBarColor}]}>
      {!!logoUrl?.src && <ProductImage src={logoUrl.src} defaultSource={null} style={styles.logo} />}
      <Tabs
        hasAnimated
        tabs={tabs}
        page={selected}
        onChange={(index) => onSelect(index)}
        style={styles.tabs}
        tabsBarWrapStyle={styles.clear}
        renderTab={({tab: {title, status}, page, current, ...cell}) => {
          const isSelected = page === current
          const colour = isSelected ? styles.selected : !!colours[status] && {color: colours[status]}
          return (
            <Touchable role="tab" aria-selected={isSelected} style={styles.cell} {...cell}>
              <Text style={[styles.time, colour]}>{title}</Text>
              <Text style={[styles.state, colour]}>{t(LABELS[status])}</Text>
              {isSelected && <View style={styles.line} />}
            </Touchable>
          )
        }}
      />
    </View>
  )
}
