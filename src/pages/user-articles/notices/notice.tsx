/*
 * Draws a letter as a row that can be pressed, with an avatar, a name, a dot while it is unread, a
 * few lines of text and a picture. Most of this comes from the template values unpacked from the
 * letter. The row keeps no state, so the dot disappears only when the parent passes a new isRead.
 */
import {View} from 'react-native'
import type {StationLetter} from '@/api/basic/station-letter'
import {openArticleOf} from '@/components/article/open-article-of'
import {Avatar} from '@/components/common/avatar'
import {ProductImage} from '@/components/common/product-image'
import {Section} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {HTML_TAG_REG} from '@/constants/patterns'
import {Text} from '@/kit/text'
import {formatDate} from '@/utils/date'
import {ifText} from '@/utils/json'
import {maskMobile} from '@/utils/mask'
import {unpackLetter} from '@/utils/station-letter'
import {styles} from './style'

interface Props {
  letter: StationLetter
  isRead: boolean
  onOpen: (letter: StationLetter) => void
}

/** A press opens the article, if the letter names one. */
export function Notice({letter, isRead, onOpen}: Props) {
  const {message, getTemplateValue: getField} = unpackLetter(letter)
  // Reports the letter first and in every case, so that one without a POST_ID is marked as read
  // too.
  function open() {
    onOpen(letter)
    if (getField('POST_ID')) openArticleOf(letter)
  }
  // A nickname can be a phone number, so it is masked: 19912345678 shows as 199****5678. Without a
  // nickname the letter's title takes its place. Tags are cut out of the content, because Text
  // would show them as plain characters.
  return (
    <Touchable role="link" onPress={open}>
      <Section style={styles.row}>
        <Avatar size={36} resizeMode="cover" src={ifText(getField('AVATAR'))} />
        <View style={styles.words}>
          <View style={styles.head}>
            <Text numberOfLines={1} style={styles.name}>
              {maskMobile(ifText(getField('NICK_NAME'))) || letter.title}
            </Text>
            {!isRead && <View testID="unread" style={styles.dot} />}
          </View>
          <Text numberOfLines={3} style={styles.text}>
            {ifText(message.noticeTemplate?.content)?.replace(HTML_TAG_REG, '')}
          </Text>
          <Text style={styles.time}>{formatDate(letter.updatedAt)}</Text>
        </View>
        <ProductImage src={ifText(getField('POST_IMAGE'))} size={68} resizeMode="cover" style={styles.cover} />
      </Section>
    </Touchable>
  )
}
