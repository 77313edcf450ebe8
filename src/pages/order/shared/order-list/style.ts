/*
 * Lets the list take the free height of its parent.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({fill: {flex: 1}})
