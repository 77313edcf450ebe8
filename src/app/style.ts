import {createStyle} from '@/utils/style'

export const styles = createStyle({
  press: {
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '$colorBtnBorder',
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  main: {borderColor: '$primaryColor', backgroundColor: '$primaryColor'},
  pressed: {opacity: 0.6},
  pressText: {fontSize: 15, lineHeight: 20, color: '$colorText', textAlign: 'center'},
  mainText: {color: '$white', fontWeight: '500'},
  failed: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 16},
  failedText: {fontSize: 16, lineHeight: 24, color: '$colorText'},
  splash: {flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: '30%'},
  splashPicture: {position: 'absolute', top: 0, left: 0, width: '100%', height: '100%'},
})
