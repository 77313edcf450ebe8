import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // Tags that don't fit wrap to a second line, which the height hides. So no tag is cut in two.
  row: {
    maxWidth: '100%',
    height: 18,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    rowGap: 8,
    overflow: 'hidden',
  },
  tag: {flexShrink: 0, maxWidth: '100%', marginRight: 4},
  label: {
    maxWidth: '100%',
    height: 16,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  labelText: {fontSize: 12, lineHeight: 16},
  crossBorder: {width: 46, height: 16},
  chip: {
    maxWidth: '100%',
    height: 18,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: '$promotionTagBg',
  },
  chipText: {paddingHorizontal: 2, fontSize: 12, lineHeight: 18, color: '$colorTextAmber'},
})
