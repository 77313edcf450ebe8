import {useRef} from 'react'
import {ScrollView, View} from 'react-native'
import type {ScrollViewInstance} from 'react-native'
import {Icon} from '@/components/common/icon'
import {themes} from '@/constants/themes'
import {getComponentLocale} from '@/kit/locale'
import {Text} from '@/kit/text'
import {ICON_SIZE, styles} from './style'

interface Props {
  steps: {title: string; description?: string}[]
  /** The index of the current step, or -1 before the first one. */
  current: number
  /** "finish" means that the current step is done too. */
  currentStatus?: string | null
  activeColor?: string
}

/** Up to this number the steps share the screen's width. More steps scroll sideways if they don't fit. */
const MAX_FITTING = 4
/** The width of a name of four characters, with the gap to the next one. */
const MIN_WIDTH = 52

export function ProgressSteps({steps, current, currentStatus, activeColor = themes.$colorTextRed}: Props) {
  const names = getComponentLocale({}, 'Steps')
  const done = currentStatus === 'finish' ? current + 1 : current
  const isLong = steps.length > MAX_FITTING
  const view = useRef<ScrollViewInstance>(null)
  return (
    <ScrollView
      ref={view}
      key={current}
      horizontal
      scrollEnabled={isLong}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.row, isLong && {minWidth: MIN_WIDTH * steps.length}]}
      // The bar scrolls to the step before the current one.
      onContentSizeChange={(width) =>
        view.current?.scrollTo({x: (width * (current - 1)) / steps.length, animated: false})
      }
    >
      {steps.map(({title, description}, index) => {
        const isReached = index <= current
        const color = isReached ? activeColor : themes.$colorIconAssist
        const state = index < done ? 'finish' : isReached ? 'process' : 'wait'
        return (
          <View key={index} style={styles.step}>
            {index > 0 && <View style={[styles.line, {backgroundColor: color}]} />}
            <View accessible role="img" aria-label={names[state]}>
              <Icon type={state === 'finish' ? 'finish' : 'radio-selected'} size={ICON_SIZE} color={color} />
            </View>
            <Text numberOfLines={3} style={[styles.title, isLong && styles.small, !isReached && styles.future]}>
              {title}
            </Text>
            {!!description && <Text style={[styles.description, !isReached && styles.future]}>{description}</Text>}
          </View>
        )
      })}
    </ScrollView>
  )
}
