import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // On narrow phones four choices take two lines.
  answers: {
    minHeight: 44,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: 16,
    marginRight: -5,
    paddingVertical: 8,
  },
})
