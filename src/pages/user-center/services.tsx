/*
 * Draws the two sections of services as grids of the same kind. `Grid` turns entries into cells
 * and gives each press the card state; the sections differ in where their entries come from and
 * what they wait for. The health services are there at once and only their badge waits for a
 * request, while the staff services show a skeleton until it is known what the user may see.
 */
import {memo} from 'react'
import {View} from 'react-native'
import {postApiPurchasePrescriptionCount} from '@/api/item/purchase'
import {LinkItem} from '@/components/common/link-item'
import {Section} from '@/components/common/section'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {themes} from '@/constants/themes'
import {useAnswer} from '@/hooks/use-answer'
import {Text} from '@/kit/text'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {CountBadge} from './count-badge'
import {DEMANDS, healthServices, staffServices} from './entries'
import type {Entry} from './entries'
import {styles} from './style'

interface GridProps {
  entries: Entry[]
  /**
   * Left out by the staff section, whose entries don't look at it.
   */
  hasCard?: boolean
  /**
   * Undefined or null counts as 0, so the badge stays away without a number.
   */
  demandCount?: number | null
}

const Grid = ({entries, hasCard = false, demandCount}: GridProps) => (
  <View style={styles.grid}>
    {entries.map(({icon, label, open}) => (
      <LinkItem
        key={label}
        icon={icon}
        iconSize="big"
        iconColor={themes.$darkGray}
        style={styles.service}
        onPress={() => open({hasCard})}
      >
        <Text numberOfLines={2} style={styles.cellLabel}>
          {t(label)}
        </Text>
        {label === DEMANDS && <CountBadge count={demandCount ?? 0} />}
      </LinkItem>
    ))}
  </View>
)

export const HealthServices = memo(function HealthServices({hasCard}: {hasCard: boolean}) {
  const demandCount = useAnswer(postApiPurchasePrescriptionCount).data
  return (
    <Section title={t('user.home.healthService')}>
      <Grid entries={healthServices} hasCard={hasCard} demandCount={demandCount} />
    </Section>
  )
})

/** `isPending` is true while the app asks which services the user may use as staff. */
export const StaffServices = memo(function StaffServices({isPending}: {isPending: boolean}) {
  const {employeeInfo} = useCommonData()
  // A status that is already in the common data is enough to show the grid, even while a new check
  // runs. Once nothing is pending, the grid shows without a status too; `staffServices` then
  // returns the entries for an unknown one.
  const isKnown = !isPending || employeeInfo.employeeInternal !== undefined
  return (
    <Section title={t('user.home.employeeServices')}>
      {isKnown ? <Grid entries={staffServices(employeeInfo)} /> : skeleton}
    </Section>
  )
})

/**
 * `StaffServices` refers to this constant although it is defined further down. That works because
 * the component runs only when it is rendered, after the whole module has been evaluated. The
 * places use the style of the real cells, so the grid keeps its columns when it replaces them.
 */
const skeleton = (
  <Skeleton fits style={styles.grid}>
    {[1, 2, 3].map((place) => (
      <View key={place} style={styles.service}>
        <SkeletonBlock width={28} height={28} round />
        <SkeletonBlock width={48} height={12} style={styles.wordPlace} />
      </View>
    ))}
  </Skeleton>
)
