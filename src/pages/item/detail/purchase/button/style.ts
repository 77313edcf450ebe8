import {isNarrowPhone} from '@/utils/scale'
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  button: {flexGrow: 1, flexShrink: 1, flexBasis: 0, height: 44, borderRadius: 22, overflow: 'hidden'},
  /** A button with a price is as wide as its text, because there is room for only one line below the price. */
  asText: {flexBasis: 'auto'},
  plain: {borderWidth: 1, borderColor: '$primaryColor'},
  ground: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0},
  pale: {opacity: 0.4},
  press: {flex: 1, paddingVertical: 0, paddingHorizontal: 2, borderWidth: 0, backgroundColor: 'transparent'},
  text: {fontSize: isNarrowPhone ? 12 : 14, lineHeight: 18, fontVariant: ['tabular-nums'], textAlign: 'center'},
  // On a narrow phone a long text wraps even so. In this size it just fits below the price.
  priced: isNarrowPhone ? {fontSize: 11, lineHeight: 14} : {fontSize: 12, lineHeight: 15},
  plainText: {color: '$primaryDeep'},
  darkText: {color: '$amberInk'},
  offText: {color: '#555'}, // This grey is readable on the grey and on the pale backgrounds.
})
