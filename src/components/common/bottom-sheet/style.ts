import {createStyle} from '@/utils/style'

const HEADER = 48

export const styles = createStyle({
  sheet: {
    height: '75%',
    maxHeight: '85%',
    borderTopLeftRadius: '$radius_common',
    borderTopRightRadius: '$radius_common',
    overflow: 'hidden',
  },
  container: {flex: 1},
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
  body: {flex: 1},
  footer: {flexDirection: 'row', gap: 12, paddingHorizontal: 12, paddingVertical: 8, backgroundColor: '$white'},
})
