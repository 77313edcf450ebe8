import {createStyle} from '@/utils/style'

export const styles = createStyle({
  opener: {alignSelf: 'stretch', minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4},
  chosen: {flex: 1, minWidth: 0, fontSize: 14, lineHeight: 20, color: '$colorText', textAlign: 'right'},
  placeholder: {color: '$colorTextPlaceholder'},
  option: {
    minHeight: 48,
    marginHorizontal: 12,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: '$colorBorder',
  },
  answers: {minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 16, marginRight: -5},
})
