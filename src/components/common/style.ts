import {createStyle} from '@/utils/style'

/** What many screens share. `_flexRow` and its like are plain records, to spread into a style of one's own. */
export const commonStyle = createStyle({
  textCenter: {marginLeft: 7, textAlign: 'center'},
  textLeft: {textAlign: 'left'},
  flexCenter: {alignItems: 'center', justifyContent: 'center', textAlign: 'center'},
  container: {position: 'relative', display: 'flex', backgroundColor: '$colorBackground'},
  flexRow: {flexDirection: 'row', alignItems: 'center'},
  tabWrap: {flexGrow: 0, flexShrink: 0, flexBasis: 'auto', borderWidth: 0},
  tagRow: {flexDirection: 'row', alignItems: 'center', marginTop: 4},
  tagLabel: {height: 18, marginRight: 4, lineHeight: 18, backgroundColor: '$primaryColor'},
  tagLabelText: {lineHeight: 18, color: '$white'},
})
