/*
 * Lets the buyer choose a delivery time, with the days on one side and the open day's hours on the
 * other. The open day and the picked slot are separate states, so looking at another day doesn't
 * lose the pick. Nothing is reported before confirming. Both states take their first values from
 * the props on mounting only, so a later change of `chosen` doesn't reach a mounted sheet.
 */
import {useRef, useState} from 'react'
import {uniq} from 'es-toolkit/array/uniq'
import {ScrollView} from 'react-native'
import type {TimeSlot} from '@/api/trade/checkout'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {SLOT_HEIGHT, styles} from './style'
import {dayLabel, hoursOf, isSameSlot} from './time-slots'

/**
 * Rows left in sight above the picked one, so the list doesn't seem to begin there.
 */
const ROWS_ABOVE = 3

interface Props {
  visible: boolean
  onClose: () => void
  title: string
  /** Tells who confirms without a choice what to do. */
  missing: string
  slots: TimeSlot[]
  earliest: TimeSlot | null | undefined
  chosen: TimeSlot | null | undefined
  onChoose: (slot: TimeSlot) => void
}

/** Days at the left, and the hours of the open one. */
export default function TimeSheet({visible, onClose, title, missing, slots, earliest, chosen, onChoose}: Props) {
  // Opens the chosen slot's day, or else the first one offered. Without slots there is no day, and
  // both lists stay empty.
  const [day, setDay] = useState(chosen?.day ?? slots[0]?.day)
  const [picked, setPicked] = useState(chosen)
  function confirm() {
    // A slot without a `hashKey` counts as no choice. The sheet stays open then, so the buyer can
    // still pick.
    if (!picked?.hashKey) return Toast.info(missing)
    onChoose(picked)
    onClose()
  }
  return (
    <BottomSheet
      visible={visible}
      title={title}
      useScrollView={false}
      bodyStyle={styles.times}
      footerProps={{onPress: confirm}}
      onClose={onClose}
    >
      <ScrollView role="tablist" style={styles.days}>
        {uniq(slots.map((slot) => slot.day)).map((one) => (
          <Touchable
            key={one}
            role="tab"
            aria-selected={one === day}
            style={[styles.day, one === day && styles.openDay]}
            onPress={() => setDay(one)}
          >
            <Text style={[styles.dayText, one === day && styles.openDayText]}>{dayLabel(one)}</Text>
          </Touchable>
        ))}
      </ScrollView>
      <Hours
        key={day}
        slots={slots.filter((slot) => slot.day === day)}
        earliest={earliest}
        picked={picked}
        onPick={setPicked}
      />
    </BottomSheet>
  )
}

interface HoursProps extends Pick<Props, 'slots' | 'earliest'> {
  picked: Props['chosen']
  onPick: (slot: TimeSlot) => void
}

/** Begins where the picked slot is in sight. */
function Hours({slots, earliest, picked, onPick}: HoursProps) {
  const list = useRef<ScrollView>(null)
  const isPicked = (slot: TimeSlot) => isSameSlot(slot, picked)
  // Reckoned once per mount, and the `key` by day mounts a new list for each day. A picked slot at
  // index 7 gives 4, so the list scrolls to 4 × 48 = 192. If the day doesn't hold the slot, -1 - 3
  // = -4, and the list stays at the top.
  const [first] = useState(() => slots.findIndex(isPicked) - ROWS_ABOVE)
  const hasBegun = useRef(false)
  // Waits for the content's size, as there is nothing to scroll before that. Later changes of size
  // must not pull the list away from where the buyer has moved it.
  function begin() {
    if (!hasBegun.current && first > 0) list.current?.scrollTo({y: first * SLOT_HEIGHT, animated: false})
    hasBegun.current = true
  }
  return (
    <ScrollView ref={list} role="radiogroup" style={styles.slots} onContentSizeChange={begin}>
      {slots.map((slot) => {
        // Only an explicit `false` means full. A slot without the flag can be picked.
        const isFull = slot.enable === false
        const time = hoursOf(slot)
        return (
          <Touchable
            key={slot.hashKey}
            role="radio"
            aria-checked={isPicked(slot)}
            disabled={isFull}
            style={styles.slot}
            onPress={() => onPick(slot)}
          >
            <Text style={[styles.slotText, isFull && styles.fullText]}>
              {isSameSlot(slot, earliest) ? t('trade.preorder.table.earliestDeliveryText', {time}) : time}
            </Text>
            {isFull && <Text style={styles.fullText}>{t('trade.preorder.table.deliveryTimeFullLabel')}</Text>}
            {isPicked(slot) && <Icon type="check-selected" size={20} color={themes.$primaryColor} />}
          </Touchable>
        )
      })}
    </ScrollView>
  )
}
