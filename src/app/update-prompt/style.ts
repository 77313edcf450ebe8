/*
 * Styles of the update dialog. Both the card and its notes may shrink, so on a low screen the
 * notes lose height and scroll, while the picture and the buttons keep theirs. The card's hidden
 * overflow rounds the picture's corners.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  centred: {justifyContent: 'center', alignItems: 'center', paddingVertical: 24},
  card: {flexShrink: 1, width: 290, borderRadius: 12, backgroundColor: '$white', overflow: 'hidden'},
  picture: {width: 290, height: 140},
  title: {
    paddingTop: 16,
    paddingBottom: 8,
    paddingHorizontal: 20,
    fontSize: 18,
    lineHeight: 26,
    fontWeight: '500',
    color: '$colorText',
    textAlign: 'center',
  },
  notes: {flexShrink: 1, height: 120, marginHorizontal: 20},
  line: {fontSize: 14, lineHeight: 22, color: '$gray'},
  buttons: {flexDirection: 'row', justifyContent: 'center', gap: 12, padding: 20},
  button: {flex: 1, maxWidth: 180, paddingHorizontal: 8, paddingVertical: 11},
})
