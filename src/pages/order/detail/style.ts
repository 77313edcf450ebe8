/*
 * Styles the banner, the delivery card, the amounts and the notices of the order page. Amounts use
 * tabular figures, so digits have one width and stay aligned.
 */
import {createStyle} from '@/utils/style'

/** The first card covers this much of the banner's lower end. */
const OVERLAP = 35

/**
 * `OVERLAP` works twice in the banner: the padding keeps its content above the covered strip, and
 * the negative margin pulls the next card up by the same 35. The picture needs 5 + 80 + 35 = 120,
 * exactly `minHeight`. One line each of status and tip need 12 + 28 + 4 + 18 + 12 = 74, less than
 * the picture's 85. Change these numbers together.
 */
export const styles = createStyle({
  banner: {
    flexDirection: 'row',
    minHeight: 120, // The height is the same with and without a picture.
    gap: 12,
    paddingLeft: 24,
    paddingRight: 25,
    paddingBottom: OVERLAP,
    marginBottom: -OVERLAP,
  },
  bannerWords: {flex: 1, justifyContent: 'center', gap: 4, paddingVertical: 12},
  status: {fontSize: 20, lineHeight: 28, fontWeight: '600', color: '$white'},
  tip: {fontSize: 13, lineHeight: 18, color: '$white', fontVariant: ['tabular-nums']},
  statusPicture: {width: 80, height: 80, marginTop: 5},

  delivery: {flexDirection: 'row'},
  deliveryWords: {flex: 1, gap: 2},
  deliveryTitle: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: '$primaryDeep'},
  deliveryTip: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},

  members: {flexDirection: 'row', gap: 4},

  amount: {fontSize: 14, lineHeight: 20, color: '$colorText', fontVariant: ['tabular-nums']},
  serial: {fontSize: 12}, // Larger text would wrap on most phones.
  dueNow: {color: '$primaryDeep'},
  sum: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'flex-end'},
  sumLabel: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  paid: {fontSize: 16, lineHeight: 24, fontWeight: '600', color: '$primaryDeep', fontVariant: ['tabular-nums']},
  notice: {
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: '$radius_sm',
    fontSize: 12,
    lineHeight: 18,
    backgroundColor: '$tagYellowBg',
    color: '#9A5B00',
  },
  title: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
})
