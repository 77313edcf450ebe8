import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // The area that can be pressed reaches to the card's edges, and down to the middle of the gap to the next row.
  place: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    margin: -12,
    paddingBottom: 6,
    marginBottom: -6,
  },
  words: {flex: 1, gap: 4},
  title: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  former: {color: '$colorTextSecondary'},
  detail: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
  end: {flexDirection: 'row', alignItems: 'center', gap: 4},
  note: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
})
