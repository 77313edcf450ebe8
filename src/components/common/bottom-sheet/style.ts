import {createStyle} from '@/utils/style'

const HEADER = 48

// With `flex: 1`, phones would push the footer out of a sheet whose height is "auto" and whose content is too long.
const fits = {flexGrow: 1, flexShrink: 1} as const

export const styles = createStyle({
  sheet: {
    height: '75%',
    maxHeight: '85%',
    borderTopLeftRadius: '$radius_common',
    borderTopRightRadius: '$radius_common',
    overflow: 'hidden',
  },
  container: fits,
  // The padding is as wide as the cross at both sides, so the title stays in the middle.
  header: {
    height: HEADER,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: HEADER,
    backgroundColor: '$white',
  },
  title: {fontSize: 14, lineHeight: 20, color: '$colorText', textAlign: 'center'},
  // This has margins, because browsers show a part of the text that `numberOfLines` cuts off in a padding.
  about: {
    marginHorizontal: '$pageMargin',
    marginBottom: 12,
    fontSize: 13,
    lineHeight: 18,
    color: '$colorTextSecondary',
    textAlign: 'center',
  },
  left: {position: 'absolute', left: 0, height: HEADER, justifyContent: 'center'},
  close: {
    position: 'absolute',
    right: 0,
    width: HEADER,
    height: HEADER,
    alignItems: 'center',
    justifyContent: 'center',
  },
  closeIcon: {color: '$colorText'},
  body: fits,
  footer: {flexDirection: 'row', gap: 12, paddingHorizontal: 12, paddingVertical: 8, backgroundColor: '$white'},
})
