/*
 * The button lists this padding before the caller's style, which can therefore override it.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({button: {paddingHorizontal: 12}})
