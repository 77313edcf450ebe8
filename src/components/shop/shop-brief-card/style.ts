import {createStyle} from '@/utils/style'

export const styles = createStyle({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: 'rgba(255,255,255,0.8)',
  },
  logo: {borderRadius: '$radius_common'},
  beside: {flex: 1, gap: 2},
  link: {flexDirection: 'row', alignItems: 'center', gap: 4, marginVertical: -12, paddingVertical: 12},
  name: {flexShrink: 1, fontSize: 16, lineHeight: 20, color: '$colorText'},
  tags: {pointerEvents: 'none'}, // The tags overlap the lower edge of the link, so they must let presses through.
})
