import {createStyle} from '@/utils/style'

export const styles = createStyle({
  page: {flex: 1, backgroundColor: '$colorBackground'},
  tabBar: {backgroundColor: '$white', borderTopWidth: 1, borderTopColor: '$colorBorder'},
  tabIcon: {height: 24},
  tabLabel: {fontSize: 11, lineHeight: 14, textAlign: 'center'},
  tabLabelBeside: {marginLeft: 12, fontSize: 13, lineHeight: 18},
  notYet: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 16},
  notYetText: {fontSize: 15, lineHeight: 22, color: '$gray', textAlign: 'center'},
})
