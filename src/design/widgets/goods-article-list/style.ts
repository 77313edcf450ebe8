import {createStyle} from '@/utils/style'

export const styles = createStyle({
  bar: {marginBottom: 16, backgroundColor: 'transparent'},
  // The space above the text belongs to the tab, so that a thumb can hit it.
  tab: {paddingTop: 12, paddingBottom: 10},
  tabText: {fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: '$colorTextSecondary'},
  selectedText: {color: '$colorText'},

  goods: {paddingHorizontal: 8},
  card: {marginHorizontal: 4, marginBottom: 8},
  articles: {paddingHorizontal: '$pageMargin'},
  greyArticle: {flexDirection: 'row-reverse', padding: 12, marginBottom: 8},
})
