import type {ButtonProps} from '@/kit/button'
import {createStyle} from '@/utils/style'
import type {Operation} from './operations'

export const styles = createStyle({
  bar: {flexDirection: 'row', alignItems: 'center', gap: 8},
  inBottomBar: {flex: 1},
  // A card has room above and below already.
  inCard: {marginVertical: -7},
  busy: {opacity: 0.6},
  more: {fontSize: 13, lineHeight: 44, color: '$colorTextSecondary'},
  strip: {flex: 1},
  // As high as a thumb: the strip would cut what reaches beyond it.
  buttons: {flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end', gap: 6, minHeight: 44},
  button: {paddingHorizontal: 10},
  plainText: {fontSize: 13, color: '$colorTextSecondary'},
  mainText: {fontSize: 13, color: '$primaryDeep'},
})

export const looks: Record<Operation['look'], Pick<ButtonProps, 'type' | 'textStyle'>> = {
  main: {type: 'secondary', textStyle: styles.mainText},
  mainBorder: {type: 'secondary', textStyle: styles.plainText},
  mainText: {type: 'default', textStyle: styles.mainText},
  plain: {type: 'default', textStyle: styles.plainText},
}
