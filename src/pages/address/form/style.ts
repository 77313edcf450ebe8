import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // A phone's field grows with its text by itself, the browser's only so.
  place: {fieldSizing: 'content'} as object,
  // A thumb hits it, yet the row is no larger for it.
  locate: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    marginVertical: -12,
    marginRight: -12,
    paddingLeft: 10,
    paddingRight: 12,
  },
  locateText: {fontSize: 11, lineHeight: 14, color: '$primaryDeep'},
})
