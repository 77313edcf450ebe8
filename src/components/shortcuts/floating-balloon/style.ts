/*
 * Sizes the balloon. `SIZE` also goes to `Float`, so the edges it keeps on the page are those of
 * the disc.
 */
import {createStyle} from '@/utils/style'

export const SIZE = {width: 50, height: 50}

export const styles = createStyle({
  disc: {
    ...SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    borderWidth: 1,
    borderColor: '$primaryTint',
    backgroundColor: '$white',
    boxShadow: '0 3px 10px rgba(16, 94, 86, 0.22)',
  },
  text: {marginTop: -1, fontSize: 10, lineHeight: 13, fontWeight: '500', color: '#17796F'},
})
