import {createStyle} from '@/utils/style'

const shape = {marginBottom: '$cardGap', borderRadius: '$radius_common'} as const
const card = {...shape, backgroundColor: '$white'} as const

export const styles = createStyle({
  row: {...card, flexDirection: 'row', gap: 8, padding: 8},
  columns: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between'},
  column: {...card, alignItems: 'center', gap: 4, paddingHorizontal: 8, paddingVertical: 12},
  logo: {borderRadius: '$radius_sm'},
  topLogo: {marginBottom: 4},
  beside: {flex: 1, gap: 4, paddingVertical: 2},
  name: {fontSize: 16, lineHeight: 22, color: '$colorText'},
  centred: {textAlign: 'center'},
  distance: {fontSize: 12, lineHeight: 18, color: '$colorBtnText'},
  tags: {marginTop: 'auto'},
  centredTags: {justifyContent: 'center', paddingLeft: 4}, // each tag has as much space at its right

  columnShape: {...shape, height: 212},
  nothing: card,

  more: {height: 44, alignItems: 'center', justifyContent: 'center', backgroundColor: '$colorBackground'},
  pill: {
    minWidth: 92,
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: '$primaryColor',
    borderRadius: 14,
    backgroundColor: '$white',
  },
  pillText: {fontSize: 12, color: '$primaryColor'},
})
