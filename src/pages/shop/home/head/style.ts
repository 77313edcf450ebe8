/*
 * Holds the styles that the components of the store's head share, from the name and the follow
 * button to the labels, coupons and member banner. Some values depend on each other, mostly
 * heights and the margins that offset paddings, so they have to change together.
 */
import {createStyle} from '@/utils/style'

/**
 * The same value starts the gradient of the banner's button in member-banner.tsx, where it is
 * written out again.
 */
const BROWN = '#6B4A1F'

/**
 * Where a vertical padding meets an equal negative margin, the touch area grows and the layout
 * doesn't: toggle reaches 16 + 20 = 36, offers 20 + 20 = 40 and memberReach 36 + 8 = 44.
 * offersPlace is as high as a ticket, so nothing moves when the coupons arrive. A ticket may
 * shrink, and its text shrinks with it, while the cap keeps its size. The line height of ticketCap
 * equals its height, which centres the text. followed and followedText only override colours and
 * rely on being applied on top of the basic button.
 */
export const styles = createStyle({
  head: {gap: 8, paddingTop: 4, paddingHorizontal: '$pageMargin', backgroundColor: '$white'},
  sign: {flexDirection: 'row', gap: 10},
  logo: {borderRadius: '$radius_common'},
  names: {flex: 1, justifyContent: 'center', gap: 4},
  nameRow: {flexDirection: 'row', alignItems: 'center', gap: 8},
  name: {flex: 1, fontSize: 16, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  follow: {height: 26, minWidth: 60, paddingVertical: 0, paddingHorizontal: 10},
  followed: {borderColor: '$colorBtnBorder'},
  followedText: {color: '$colorTextSecondary'},

  labels: {flexDirection: 'row', alignItems: 'center', gap: 4},
  tags: {flexShrink: 1},
  label: {borderRadius: 2, backgroundColor: '$primaryTint'},
  labelText: {fontSize: 11, lineHeight: 16, color: '$primaryDeep'},
  toggle: {flexDirection: 'row', alignItems: 'center', paddingVertical: 10, marginVertical: -10, paddingHorizontal: 4},
  toggleText: {fontSize: 11, lineHeight: 16, color: '$colorTextSecondary'},

  offersPlace: {height: 20},
  offers: {flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 10, marginVertical: -10},
  tickets: {flex: 1, flexDirection: 'row', gap: 6, overflow: 'hidden'},
  ticket: {
    flexShrink: 1,
    height: 20,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 4,
    backgroundColor: '$tagRedBg',
    overflow: 'hidden',
  },
  ticketText: {flexShrink: 1, paddingHorizontal: 6, fontSize: 11, lineHeight: 16, color: '$colorTextRed'},
  ticketCap: {
    height: 20,
    paddingHorizontal: 5,
    fontSize: 11,
    lineHeight: 20,
    color: '$white',
    backgroundColor: '$colorTextRed',
  },
  rule: {width: 1, height: 12, marginHorizontal: 4, backgroundColor: '$colorBorder'},
  allOffers: {fontSize: 12, lineHeight: 16, color: '$colorTextSecondary'},

  memberReach: {paddingVertical: 4, marginVertical: -4},
  member: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 12,
    paddingRight: 6,
    borderRadius: '$radius_common',
  },
  memberText: {flex: 1, fontSize: 13, lineHeight: 18, color: BROWN},
  memberButton: {height: 24, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 12},
  memberButtonText: {fontSize: 12, lineHeight: 16, color: '#FBE9C8'},
})
