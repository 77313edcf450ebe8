import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

/** Stands below a form that refuses the number of a passport, and tells its holder where else to go. */
export const OtherPapers = () => <Text style={styles.note}>{t('common.form.otherPapers')}</Text>
