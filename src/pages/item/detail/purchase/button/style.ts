import {isNarrowPhone} from '@/utils/scale'
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  button: {flex: 1, height: 44, borderRadius: 22, overflow: 'hidden'},
  plain: {borderWidth: 1, borderColor: '$primaryColor'},
  ground: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0},
  pale: {opacity: 0.4},
  press: {flex: 1, paddingVertical: 0, paddingHorizontal: 4, borderWidth: 0, backgroundColor: 'transparent'},
  text: {fontSize: isNarrowPhone ? 12 : 14, lineHeight: 18, fontVariant: ['tabular-nums'], textAlign: 'center'},
  priced: {fontSize: isNarrowPhone ? 11 : 12, lineHeight: 16},
  plainText: {color: '$primaryDeep'},
  darkText: {color: '$amberInk'},
  offText: {color: '#555'}, // can still be read on grey and on what has turned pale
})
