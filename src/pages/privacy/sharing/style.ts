import {createStyle} from '@/utils/style'

// Each cell draws its right and lower border, and the table the upper and left one, so that no line is drawn twice.
export const styles = createStyle({
  lead: {fontSize: 14, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  title: {paddingBottom: 8, fontSize: 15, lineHeight: 22, fontWeight: '600', textAlign: 'center', color: '$colorText'},
  table: {borderTopWidth: 1, borderLeftWidth: 1, borderColor: '$colorBorder'},
  row: {flexDirection: 'row'},
  cell: {
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 4,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: '$colorBorder',
  },
  text: {fontSize: 12, lineHeight: 18, textAlign: 'center', color: '$gray'},
  link: {color: '$primaryDeep'},
  note: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
})
