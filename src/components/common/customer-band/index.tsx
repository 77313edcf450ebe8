import {Text} from '@/kit/text'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {maskMobile} from '@/utils/mask'
import {createStyle} from '@/utils/style'

/** Tells staff below the page's header for which customer they are ordering. It is hidden for everybody else. */
export function CustomerBand() {
  const mobile = maskMobile(useCommonData().customerMobile)
  return !!mobile && <Text style={styles.band}>{t('employee.customer.orderingFor', {mobile})}</Text>
}

const styles = createStyle({
  band: {
    paddingVertical: 6,
    paddingHorizontal: '$pageMargin',
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
    backgroundColor: '$tagYellowBg',
    color: '#9A5B00',
    fontVariant: ['tabular-nums'],
  },
})
