import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'

const styles = createStyle({
  reason: {
    marginTop: '$cardGap',
    marginHorizontal: '$pageMargin',
    padding: 12,
    borderRadius: '$radius_common',
    fontSize: 13,
    lineHeight: 18,
    color: '$colorTextRed',
    backgroundColor: '$white',
  },
})

/** Stands above a form whose name and identity number don't fit. */
export const RefusedName = () => (
  <Text role="alert" style={styles.reason}>
    {t('user.certification.refused')}
  </Text>
)
