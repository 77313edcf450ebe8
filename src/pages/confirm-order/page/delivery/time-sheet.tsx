/*
 * Lets the buyer pick a time from a store's schedule, grouped by day. A tap only changes the
 * sheet's own state; the choice reaches the caller through onChoose when the buyer confirms a time
 * that is still free, and then the sheet closes.
 */
import {useState} from 'react'
import {uniq} from 'es-toolkit/array/uniq'
import type {TimeSlot} from '@/api/trade/checkout'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {DayTimes} from '@/components/common/day-times'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {dayLabel, hoursOf, isFree, isSameSlot} from './time-slots'

interface Props {
  visible: boolean
  onClose: () => void
  title: string
  /** The message for a buyer who confirms without having chosen a time. */
  missing: string
  slots: TimeSlot[]
  earliest: TimeSlot | null | undefined
  chosen: TimeSlot | null | undefined
  onChoose: (slot: TimeSlot) => void
}

export default function TimeSheet({visible, onClose, title, missing, slots, earliest, chosen, onChoose}: Props) {
  // The initial value is read once per mount. DeliveryTimeRow passes a key, and a new key makes
  // the sheet start from the chosen time again.
  const [picked, setPicked] = useState(chosen?.hashKey)
  function confirm() {
    // The chosen time may be the earliest one, which the store's schedule doesn't always list.
    const slot = [...slots, chosen].find((one) => one?.hashKey && one.hashKey === picked)
    // Checked again at this point because a time can run out while the sheet is open. The sheet
    // then stays open for another choice.
    if (!slot || !isFree(slot)) return Toast.info(missing)
    onChoose(slot)
    onClose()
  }
  // Only an explicit false marks a time as full; a slot without the flag can be picked.
  const timeOf = (slot: TimeSlot) => {
    const time = hoursOf(slot)
    return {
      id: slot.hashKey ?? '',
      text: isSameSlot(slot, earliest) ? t('trade.preorder.table.earliestDeliveryText', {time}) : time,
      obstacle: slot.enable === false && t('trade.preorder.table.deliveryTimeFullLabel'),
    }
  }
  return (
    <BottomSheet
      visible={visible}
      title={title}
      useScrollView={false}
      footerProps={{onPress: confirm}}
      onClose={onClose}
    >
      <DayTimes
        days={uniq(slots.map(({day}) => day)).map((day) => ({
          title: dayLabel(day),
          times: slots.filter((slot) => slot.day === day).map(timeOf),
        }))}
        picked={picked}
        onPick={setPicked}
      />
    </BottomSheet>
  )
}
