import {createStyle} from '@/utils/style'

export const styles = createStyle({
  count: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
  loading: {gap: 12},

  freight: {height: '50%'},
})
