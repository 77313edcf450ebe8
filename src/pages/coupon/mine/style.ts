/*
 * Gives `exchange` its text colour through the token `$primaryDeep`.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({exchange: {color: '$primaryDeep'}})
