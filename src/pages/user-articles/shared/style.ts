/*
 * Gives the pages their white background.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({page: {backgroundColor: '$white'}})
