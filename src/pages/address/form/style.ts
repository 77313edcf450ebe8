import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // In the browser a field grows with its text only with this setting. Phones do it by themselves.
  place: {fieldSizing: 'content'} as object,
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
