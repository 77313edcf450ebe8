/*
 * Styles a transparent button that fills its container, so that the container's colours show
 * through. `overflow` cuts them off at the round corners.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 48,
    overflow: 'hidden',
  },
  button: {width: '100%', height: '100%', borderWidth: 0, borderColor: 'transparent', backgroundColor: 'transparent'},
  pressed: {backgroundColor: 'transparent'},
})
