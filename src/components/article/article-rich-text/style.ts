/*
 * Styles for the padding of an article and for the title and date above its text.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  article: {padding: 12},
  head: {gap: 4, marginBottom: 12},
  title: {fontSize: 20, lineHeight: 28, fontWeight: '600', color: '$colorText'},
  date: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
})
