import {createStyle} from '@/utils/style'

export const styles = createStyle({
  value: {alignSelf: 'stretch', minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4},
  text: {flex: 1, minWidth: 0, fontSize: 14, lineHeight: 20, color: '$colorText', textAlign: 'right'},
  placeholder: {color: '$colorTextPlaceholder'},
  locate: {alignItems: 'center'},
  locateText: {fontSize: 11, lineHeight: 14, color: '$primaryDeep'},
})
