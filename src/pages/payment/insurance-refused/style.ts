/*
 * Styles of the refusal page. The radius of 44, half of 88, makes the badge round.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  content: {flex: 1},
  badge: {
    width: 88,
    height: 88,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 44,
    backgroundColor: '$yellow',
  },
  sign: {fontSize: 52, lineHeight: 65, fontWeight: 'bold', color: '$white'},
})
