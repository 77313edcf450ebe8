/*
 * Draws the arrow that `Section` puts after a heading that can be pressed.
 */
import {themes} from '@/constants/themes'
import {KitIcon} from '@/kit/icon'
import {styles} from './style'

export const Arrow = () => <KitIcon name="right" size={16} color={themes.$colorIconAssist} style={styles.arrow} />
