/*
 * Lets the user pick a time in two steps: a tab at the left opens a day, and a row at the right
 * reports its id through `onPick`. The open day is state in here, while the chosen time belongs to
 * the parent. `Times` has the open day as its key, so each change of day mounts it anew and lets
 * it find its scroll position again.
 */
import {useRef, useState} from 'react'
import {ScrollView, View} from 'react-native'
import type {ScrollViewInstance} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {ROW_HEIGHT, styles} from './style'

/**
 * How many rows stay visible above the chosen one, so that the user sees there are earlier times.
 */
const ROWS_ABOVE = 3

interface Time {
  /**
   * It has to be unique across all days, because `picked` is compared with the times of each of
   * them.
   */
  id: string
  text: string
  /** Why this time can't be chosen. */
  obstacle?: string | false | undefined
}

interface Props {
  days: {title: string; times: Time[]}[]
  picked: string | undefined
  onPick: (id: string) => void
}

/**
 * Days at the left, and the times of the open day at the right. It fills a `BottomSheet` whose `useScrollView` is off.
 */
export function DayTimes({days, picked, onPick}: Props) {
  // Opens the day that holds the chosen time. If none does, `findIndex` gives -1 and the first day
  // opens. A later change of `picked` doesn't switch the day.
  const [open, setOpen] = useState(() =>
    Math.max(
      0,
      days.findIndex(({times}) => times.some(({id}) => id === picked)),
    ),
  )
  return (
    <View style={styles.body}>
      <ScrollView role="tablist" style={styles.days}>
        {days.map(({title}, index) => (
          <Touchable
            key={title}
            role="tab"
            aria-selected={index === open}
            style={[styles.day, index === open && styles.openDay]}
            onPress={() => setOpen(index)}
          >
            <Text style={[styles.dayText, index === open && styles.openDayText]}>{title}</Text>
          </Touchable>
        ))}
      </ScrollView>
      <Times key={open} times={days[open]?.times ?? []} picked={picked} onPick={onPick} />
    </View>
  )
}

/** Scrolls to the chosen time when the list opens. */
function Times({times, picked, onPick}: Omit<Props, 'days'> & {times: Time[]}) {
  const list = useRef<ScrollViewInstance>(null)
  // Kept from the first render, so choosing another time doesn't change it. Index 6 gives 3, which
  // is 144 points down. Index 3 or less, or no chosen time (-1 - 3 = -4), leaves the list at the
  // top.
  const [first] = useState(() => times.findIndex(({id}) => id === picked) - ROWS_ABOVE)
  const hasBegun = useRef(false)
  // Waits for the content to have a size, as there is nothing to scroll before. It acts once, so a
  // later change of size doesn't pull the list away from where the user has scrolled.
  function begin() {
    if (!hasBegun.current && first > 0) list.current?.scrollTo({y: first * ROW_HEIGHT, animated: false})
    hasBegun.current = true
  }
  return (
    <ScrollView ref={list} role="radiogroup" style={styles.times} onContentSizeChange={begin}>
      {times.map(({id, text, obstacle}) => (
        <Touchable
          key={id}
          role="radio"
          aria-checked={id === picked}
          disabled={!!obstacle}
          style={styles.time}
          onPress={() => onPick(id)}
        >
          <Text style={[styles.timeText, !!obstacle && styles.obstacle]}>{text}</Text>
          {!!obstacle && <Text style={styles.obstacle}>{obstacle}</Text>}
          {id === picked && <Icon type="check-selected" size={20} color={themes.$primaryFill} />}
        </Touchable>
      ))}
    </ScrollView>
  )
}
