import {createStyle} from '@/utils/style'

const PADDING = 12
export const PICTURE = 96
const BUTTON = 28
const GAP = 8

/** The height of a card without buttons. */
export const PLAIN_HEIGHT = PADDING + PICTURE + PADDING
export const CARD_HEIGHT = PLAIN_HEIGHT + GAP + BUTTON

export const styles = createStyle({
  card: {padding: PADDING, gap: GAP, borderRadius: '$radius_common', backgroundColor: '$white'},
  item: {flexDirection: 'row', gap: GAP},
  picture: {width: PICTURE, height: PICTURE, borderRadius: '$radius_common'},
  words: {flex: 1, justifyContent: 'space-between'},
  name: {fontSize: 14, lineHeight: 20, color: '$colorText'},

  actions: {flexDirection: 'row', justifyContent: 'flex-end', gap: 8},
  button: {height: BUTTON, paddingVertical: 0, paddingHorizontal: 10},
  change: {flexShrink: 1}, // This button shrinks, so that the earnings on the other one are never cut.
  add: {borderColor: '$colorTextAmber'},
  addText: {color: '$colorTextAmber'},
})
