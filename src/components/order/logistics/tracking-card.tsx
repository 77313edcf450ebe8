/*
 * Shows the tracking entries of a parcel as a timeline, in the order in which `nodes` arrives. An
 * empty list becomes a single entry that says there is no record.
 */
import {useState} from 'react'
import type {ReactNode} from 'react'
import type {LogisticsNode} from '@/api/trade/packages'
import {Section} from '@/components/common/section'
import {t} from '@/services/intl'
import {timeInChina} from '@/utils/clock'
import {TimeLine} from './time-line'

interface Props {
  /** The latest entry comes first. */
  nodes: LogisticsNode[]
  title?: ReactNode
}

export function LogisticsTimeline({nodes, title}: Props) {
  // `useState` calls `timeInChina` on the first render only, so the "no record" entry keeps its
  // time when the card renders again.
  const [openedAt] = useState(timeInChina)
  const shown = nodes.length ? nodes : [{context: t('trade.logistics.noRecord'), ftime: openedAt}]
  return (
    <Section title={title || t('trade.logistics.tracking')}>
      <TimeLine
        entries={shown.map(({signForStatus, context, ftime}: LogisticsNode, place) => ({
          key: `${place}-${ftime}`,
          title: signForStatus,
          text: context,
          time: ftime ?? '',
        }))}
      />
    </Section>
  )
}
