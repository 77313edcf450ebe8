/*
 * Stretches the field across its parent.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({field: {alignSelf: 'stretch'}})
