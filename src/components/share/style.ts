/*
 * Holds the sizes and styles of the share sheet: the layer with its cancel button, the panel of
 * apps, and the previews of a poster, a card and an item. The boxes that make up the sheet share
 * one white, rounded base. The previews with a `transformOrigin` of "bottom" keep their lower edge
 * in place when they are scaled.
 */
import {createStyle} from '@/utils/style'

/** The sizes of the preview. `below` is the height of everything under it: the panel, the button and the gaps. */
export const CARD = {height: 400, below: 260, cardWidth: 226, cardHeight: 284}

/**
 * `as const` keeps the `$` names as literal types instead of plain strings. The base is spread
 * first, so a style can replace its values.
 */
const white = {backgroundColor: '$white', borderRadius: '$radius_common'} as const

/**
 * Some values depend on each other. `choice` is 400 high like `CARD.height`, but the number is
 * written twice, so a change to one doesn't reach the other. `largePoster` leaves 20 free on each
 * side of `alone`: (240 - 200) / 2 across and (360 - 320) / 2 down. `titledPanel` lifts the fixed
 * height of `panel` only if it comes later in the style list. Boxes with `alignSelf: 'stretch'`
 * fill the width even where the parent centres its children, as `layer` and `item` do.
 */
export const styles = createStyle({
  layer: {justifyContent: 'flex-end', alignItems: 'center', paddingHorizontal: 12},
  cancelBox: {...white, alignSelf: 'stretch', marginTop: 8},
  cancel: {height: 56, justifyContent: 'center'},
  cancelText: {fontSize: 16, lineHeight: 22, color: '$colorText', textAlign: 'center'},

  panel: {...white, alignSelf: 'stretch', height: 120, marginTop: 40},
  titledPanel: {height: 'auto'},
  panelTitle: {
    paddingTop: 16,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '500',
    color: '$colorText',
    textAlign: 'center',
  },
  panelHint: {
    paddingTop: 4,
    paddingHorizontal: 12,
    fontSize: 12,
    lineHeight: 18,
    color: '$colorTextSecondary',
    textAlign: 'center',
  },
  // The apps appear a moment after the panel, so their row has its height from the start.
  titledChannels: {height: 110},
  busy: {opacity: 0.6},
  failed: {...white, flexGrow: 0, alignSelf: 'stretch'},
  channels: {alignItems: 'center', paddingHorizontal: 9},
  channel: {alignItems: 'center', gap: 8, paddingHorizontal: 13},
  channelText: {fontSize: 12, lineHeight: 16, color: '$colorTextSecondary'},

  // A poster alone
  alone: {...white, alignItems: 'center', justifyContent: 'center', width: 240, height: 360, transformOrigin: 'bottom'},
  largePoster: {width: 200, height: 320},

  // A poster beside a card
  choice: {...white, alignSelf: 'stretch', height: 400, justifyContent: 'space-between', transformOrigin: 'bottom'},
  head: {gap: 4, paddingTop: 16, paddingHorizontal: 12},
  title: {fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$colorText', textAlign: 'center'},
  reward: {color: '$primaryDeep'},
  hint: {fontSize: 12, lineHeight: 16, color: '$colorTextSecondary', textAlign: 'center'},
  caption: {paddingBottom: 16, fontSize: 14, lineHeight: 20, color: '$colorText', textAlign: 'center'},
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 8,
    borderRadius: '$radius_common',
    backgroundColor: '$colorBackground',
  },
  poster: {width: 158, height: 253},
  waiting: {alignItems: 'center', justifyContent: 'center', backgroundColor: '$skeletonBackground'},
  save: {
    position: 'absolute',
    top: 17,
    right: 23,
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  strip: {...white, flexDirection: 'row', alignItems: 'center', gap: 8, width: 186, padding: 10},
  stripTexts: {flex: 1, gap: 2},
  stripTitle: {fontSize: 12, lineHeight: 16, color: '$colorText'},
  stripText: {fontSize: 11, lineHeight: 15, color: '$colorTextSecondary'},

  // An item
  item: {...white, alignItems: 'center', gap: 12, width: 184, paddingVertical: 19, transformOrigin: 'bottom'},
  itemRow: {flexDirection: 'row', alignItems: 'center', gap: 8, alignSelf: 'stretch', paddingHorizontal: 12},
  itemTitle: {flex: 1, fontSize: 13, lineHeight: 18, color: '$colorText'},
  itemPrice: {
    paddingLeft: 8,
    borderLeftWidth: 1,
    borderColor: '$colorBorder',
    fontSize: 16,
    lineHeight: 22,
    color: '$primaryDeep',
  },
})
