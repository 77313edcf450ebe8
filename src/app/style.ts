/*
 * Styles for a failure and for the splash, whose bottom padding is a percentage of the width, not
 * the height.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  failed: {flex: 1, backgroundColor: '$colorBackground'},
  splash: {
    flex: 1,
    backgroundColor: '$primaryColor',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: '30%',
  },
  splashPicture: {position: 'absolute', top: 0, left: 0, width: '100%', height: '100%'},
})
