/*
 * Draws a letter as a card below its date. `readLetter` supplies the content and the function that
 * opens the target, while the parent decides whether the letter counts as read. The card can be
 * pressed only if there is a target, so a letter without one isn't reported to the parent.
 */
import {View} from 'react-native'
import type {StationLetter} from '@/api/basic/station-letter'
import {CommonImage} from '@/components/common/image'
import {ReadMoreText} from '@/components/common/read-more-text'
import {Section} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {formatDate} from '@/utils/date'
import {pictureUrl} from '@/utils/picture-url'
import {readLetter} from '../shared/read-letter'
import {styles} from './style'

interface Props {
  letter: StationLetter
  isRead: boolean
  /** Called when the letter opens a page. */
  onOpen: (letter: StationLetter) => void
}

export function Letter({letter, isRead, onOpen}: Props) {
  const {title, text, cover, open} = readLetter(letter)
  // The parent is told first, but its work isn't awaited, so the target opens without waiting for
  // the letter to be saved as read.
  const press = () => {
    onOpen(letter)
    open?.()
  }
  // Made once and used both inside the link and without it, so the two look the same. The body has
  // its own padding and background, and would show as an empty box if neither a text nor a cover
  // were there.
  const card = (
    <Section style={styles.card}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {!isRead && <View testID="unread" style={styles.dot} />}
      </View>
      {!!(text || cover) && (
        <View style={styles.body}>
          {!!cover && (
            <CommonImage
              source={{uri: pictureUrl({src: cover, width: 60, height: 60})}}
              resizeMode="cover"
              style={styles.cover}
            />
          )}
          <View style={styles.words}>
            <ReadMoreText numberOfLines={6} style={styles.text}>
              {text}
            </ReadMoreText>
          </View>
        </View>
      )}
    </Section>
  )
  return (
    <View style={styles.letter}>
      {!!letter.updatedAt && <Text style={styles.time}>{formatDate(letter.updatedAt)}</Text>}
      {open ? (
        <Touchable role="link" onPress={press}>
          {card}
        </Touchable>
      ) : (
        card
      )}
    </View>
  )
}
