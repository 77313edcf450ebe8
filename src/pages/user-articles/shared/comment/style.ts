/*
 * Styles shared by comments, their replies, the link to a picture and the skeleton.
 */
import {createStyle} from '@/utils/style'

/**
 * Has to equal the avatar size of a comment that isn't a reply. Replies are indented by avatar and
 * gap, 36 + 8 = 44, which is where the comment's text begins.
 */
const AVATAR = 36
const GAP = 8

/**
 * The link to a picture has a padding of 11 and a margin of -11. This makes its touch area 22 + 2
 * × 11 = 44 high, while the line stays as high as before.
 */
export const styles = createStyle({
  skeleton: {paddingHorizontal: '$pageMargin'},
  comment: {paddingHorizontal: '$pageMargin'},
  face: {flexDirection: 'row', gap: GAP},
  first: {paddingTop: 12, paddingBottom: 8},
  reply: {paddingVertical: 6},
  // Aligns the replies with the text of the comment.
  replies: {
    marginLeft: AVATAR + GAP,
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: '$colorBorder',
  },
  words: {flex: 1, gap: 4},
  name: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
  line: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 8},
  // Without a maximum width, long words wouldn't wrap.
  text: {maxWidth: '100%', fontSize: 15, lineHeight: 22, color: '$colorText'},
  long: {width: '100%'},
  picture: {paddingVertical: 11, marginVertical: -11, paddingHorizontal: 4, marginHorizontal: -4},
  link: {fontSize: 13, lineHeight: 22, color: '$primaryDeep'},
  time: {fontSize: 12, lineHeight: 16, color: '$colorTextSecondary'},
  deleted: {padding: 8, borderRadius: 4, backgroundColor: '$colorBackground'},
  deletedText: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
  more: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', paddingVertical: 8},
})
