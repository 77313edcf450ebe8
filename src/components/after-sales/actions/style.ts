import {createStyle} from '@/utils/style'

// A card has room above and below already.
export const styles = createStyle({inCard: {flexDirection: 'row', marginVertical: -7}})
