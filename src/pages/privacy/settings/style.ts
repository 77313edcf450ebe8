import {createStyle} from '@/utils/style'

// Here it is the button that changes nothing which stands out.
export const styles = createStyle({
  stay: {fontWeight: '600', color: '$primaryDeep'},
  leave: {color: '$colorTextSecondary'},
})
