/*
 * Draws entries from top to bottom, with dots joined by a line on the left. Nothing is sorted
 * here, so the caller has to put the latest entry first. The title, text and time are each left
 * out if empty.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {ReadMoreText} from '@/components/common/read-more-text'
import {Text} from '@/kit/text'
import {TextOrElement} from '@/kit/text/text-or-element'
import {styles} from './style'

interface Props {
  /** The latest entry comes first. */
  entries: {key: string; title?: ReactNode; text?: string | null | undefined; time?: string}[]
}

export const TimeLine = ({entries}: Props) => (
  <View role="list">
    {entries.map(({key, title, text, time}, place) => {
      // A single entry is both the latest and the last: it gets the larger dot, but no line and no
      // space below.
      const isLatest = place === 0
      const isLast = place === entries.length - 1
      // The line comes before the dot in the rail, so that the dot is painted over it.
      return (
        <View key={key} role="listitem" style={[styles.entry, !isLast && styles.more]}>
          <View style={styles.rail}>
            {!isLast && <View style={styles.line} />}
            <View style={isLatest ? styles.latestDot : styles.dot} />
          </View>
          <View style={styles.words}>
            {!!title && <TextOrElement content={title} style={[styles.title, isLatest && styles.latest]} />}
            {!!text && (
              <ReadMoreText numberOfLines={4} style={[styles.text, isLatest && styles.latest]}>
                {text}
              </ReadMoreText>
            )}
            {!!time && <Text style={styles.time}>{time}</Text>}
          </View>
        </View>
      )
    })}
  </View>
)
