/*
 * Holds the styles of the levels page, from the cards and their progress to the rights and the
 * skeleton. The height of a card is exported as a number too, because the carousel takes it as a
 * prop.
 */
import {createStyle} from '@/utils/style'

/**
 * The carousel, its cards and the card in the skeleton share this height. If they differed, a card
 * could be cut off or the page would jump once the levels replace the skeleton.
 */
export const CARD_HEIGHT = 140

export const styles = createStyle({
  cards: {height: CARD_HEIGHT},
  card: {height: CARD_HEIGHT, marginHorizontal: 5, padding: 16, justifyContent: 'space-between'},
  cardHead: {flexDirection: 'row', alignItems: 'center', gap: 8},
  name: {flex: 1, fontSize: 20, lineHeight: 28, fontWeight: '600', color: '$white'},
  tag: {
    paddingHorizontal: 8,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 20,
    color: '#6B4A0B',
    backgroundColor: '$vipColor',
  },
  standing: {gap: 8},
  cardText: {fontSize: 13, lineHeight: 18, color: '$white', fontVariant: ['tabular-nums']},
  track: {borderRadius: 3, overflow: 'hidden', backgroundColor: 'rgba(255,255,255,.3)'},
  bar: {borderRadius: 3, backgroundColor: '$vipColor'},

  rights: {marginHorizontal: -12},
  tiles: {minWidth: '100%'},
  noRights: {minHeight: 80, alignItems: 'center', justifyContent: 'center'},
  description: {fontSize: 14, lineHeight: 22, color: '$colorTextSecondary'},

  skeleton: {padding: 0},
  cardSkeleton: {height: CARD_HEIGHT, marginHorizontal: 45, borderRadius: 12, opacity: 0.3},
  sectionSkeleton: {marginTop: '$cardGap', marginHorizontal: '$pageMargin', borderRadius: '$radius_common'},
})
