/*
 * Keeps a page margin free below the last store.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({list: {paddingBottom: '$pageMargin'}})
