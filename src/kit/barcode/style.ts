/*
 * Styles for the barcode's frame and text, and for a layer that covers the QR code to centre the
 * logo on it.
 */
import {createSheet} from '@/kit/theme'

export const styles = createSheet({
  value: {marginTop: 2, fontSize: 14, lineHeight: 20, textAlign: 'center'},
  frame: {alignItems: 'center'},
  logoLayer: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    justifyContent: 'center',
    alignItems: 'center',
  },
})
