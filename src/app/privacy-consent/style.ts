/*
 * Lays out the consent screen: a picture fills the page, and a centred card on it stacks the
 * title, the language switch, a scrolling text and a row of buttons. Values that begin with `$`
 * name entries of the theme.
 */
import {createStyle} from '@/utils/style'

/**
 * `card` may shrink: in a space 440 high, the padding of 24 above and below leaves it 392 instead
 * of 455, and the scrolling part gives up the difference.
 */
export const styles = createStyle({
  page: {flex: 1, backgroundColor: '$primaryColor'},
  picture: {position: 'absolute', top: 0, left: 0, width: '100%', height: '100%'},
  centred: {justifyContent: 'center', alignItems: 'center', paddingVertical: 24},
  card: {flexShrink: 1, width: 289, height: 455, borderRadius: 8, backgroundColor: '$white', overflow: 'hidden'},
  title: {
    paddingTop: 20,
    paddingHorizontal: 20,
    fontSize: 20,
    lineHeight: 28,
    fontWeight: '500',
    color: '$colorText',
    textAlign: 'center',
  },
  language: {color: '$primaryDeep', textAlign: 'center'},
  body: {flexGrow: 1, paddingHorizontal: 20, paddingBottom: 16},
  text: {fontSize: 14, lineHeight: 22, color: '$colorTextSecondary'},
  shield: {width: 160, height: 160, margin: 'auto'},
  link: {color: '$primaryDeep', textDecorationLine: 'underline'},
  buttons: {flexDirection: 'row', borderTopWidth: 1, borderColor: '#dddddd'},
  button: {flex: 1, justifyContent: 'center', minHeight: 45, paddingHorizontal: 8, backgroundColor: '$white'},
  mainButton: {backgroundColor: '$primaryFill'},
  pressed: {opacity: 0.6},
  buttonText: {fontSize: 15, lineHeight: 20, color: '$gray', textAlign: 'center'},
  mainButtonText: {fontWeight: '600', color: '$white'},
})
