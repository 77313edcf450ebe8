import {createStyle} from '@/utils/style'

const BLUE = '#356CE5'

export const styles = createStyle({
  // The first card overlaps the lower edge of the band.
  band: {paddingHorizontal: 24, paddingTop: 16, paddingBottom: 44, backgroundColor: BLUE},
  firstCard: {marginTop: -28},
  total: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText', fontVariant: ['tabular-nums']},
  button: {backgroundColor: '#0D7CFF', borderColor: '#0D7CFF'},
})
