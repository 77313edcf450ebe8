/*
 * Exchanges a typed code for a coupon and then offers to use it at once. The code passes through
 * three checks: the button needs more than spaces, `exchange` checks the length, and the backend
 * decides on the rest.
 */
import {useState} from 'react'
import {postApiCouponWebCouponReceiveCoupon} from '@/api/coupon'
import {SubmitButton} from '@/components/account/submit-button'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {CODE_LENGTH} from '@/components/coupon/exchange-input'
import {useSendOnce} from '@/hooks/use-send-once'
import {InputItem} from '@/kit/input-item'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'

/**
 * Shares its limits with the other exchange input, so both accept the same lengths.
 */
const {minLength: SHORTEST, maxLength: LONGEST} = CODE_LENGTH

export default function ExchangeCoupon() {
  const [couponCode, setCode] = useState('')
  const [exchange, isBusy, isStillShown] = useSendOnce(async () => {
    // Counts the code as typed, spaces included, and sends it in the same form. "SONG 88" has 7
    // characters and is stopped here if the minimum is 8.
    if (couponCode.length < SHORTEST || couponCode.length > LONGEST) {
      Toast.info(t('member.coupon.exchangeWarn', {SpecifiedMinLength: SHORTEST, SpecifiedMaxLength: LONGEST}))
      return
    }
    // A refused code throws, which skips the question below.
    await postApiCouponWebCouponReceiveCoupon({couponCode})
    // The question leads to the search page, and would disturb a user who has gone elsewhere in
    // the meantime.
    if (!(await isStillShown())) return
    showConfirmDialog(null, t('member.coupon.exchangeSuccess'), () => NavigationService.navigate('Search'), {
      okText: t('common.couponItem.use'),
      cancelText: t('common.action.cancel'),
    })
  })

  return (
    <PageContainer title={t('member.coupon.exchangeCoupon')}>
      <Sections>
        <Section flush>
          <InputItem
            clear
            alignment="left"
            keyboardType="ascii-capable"
            autoCapitalize="characters"
            autoCorrect={false}
            maxLength={LONGEST}
            placeholder={t('common.exchangeInput.couponEmpty')}
            value={couponCode}
            onChange={setCode}
          />
        </Section>
        <SubmitButton disabled={!couponCode.trim()} loading={isBusy} onPress={exchange}>
          {t('common.exchangeInput.exchange')}
        </SubmitButton>
      </Sections>
    </PageContainer>
  )
}
