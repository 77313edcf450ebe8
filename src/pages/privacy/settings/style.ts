import {createStyle} from '@/utils/style'

// In this dialog the button that changes nothing is the prominent one.
export const styles = createStyle({
  stay: {fontWeight: '600', color: '$primaryDeep'},
  leave: {color: '$colorTextSecondary'},
})
