import {createStyle} from '@/utils/style'

// The negative margin takes back a part of the card's own padding.
export const styles = createStyle({inCard: {flexDirection: 'row', marginVertical: -7}})
