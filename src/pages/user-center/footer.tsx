/*
 * Closes the page with a hotline and the licence lines. The hotline is left out when no phone
 * number is configured.
 */
import {memo} from 'react'
import {View} from 'react-native'
import {LegalFooter} from '@/components/common/legal-footer'
import {Touchable} from '@/components/common/touchable'
import {CONTACT_PHONE} from '@/constants/environments'
import {LEGAL_LINES} from '@/constants/settings'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {callPhone} from '@/utils/call-phone'
import {styles} from './style'

export const Footer = memo(function Footer() {
  // The number is shown as configured but dialled without anything that isn't a digit, so "12-34
  // 56" is called as "123456" and a leading plus is lost as well.
  return (
    <View style={styles.footer}>
      {!!CONTACT_PHONE && (
        <Touchable style={styles.hotline} onPress={() => callPhone(CONTACT_PHONE.replace(/\D/g, ''))}>
          <Text style={styles.hotlineText}>{t('user.home.hotline', {phone: CONTACT_PHONE})}</Text>
        </Touchable>
      )}
      <LegalFooter lines={LEGAL_LINES.licences} />
    </View>
  )
})
