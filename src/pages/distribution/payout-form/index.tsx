import {useRef} from 'react'
import {getApiDistributeWithdrawAddressList, postApiDistributeWithdrawAddressCreate} from '@/api/distribute/withdraw'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {FormSection} from '@/components/common/form-section'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {useSafeRetry} from '@/hooks/use-safe-retry'
import {useSendOnce} from '@/hooks/use-send-once'
import {DOUBLE_TAP_MS} from '@/kit/use-settled'
import type {FormHandle} from '@/kit/form-builder'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {getFields} from './fields'
import type {Values} from './fields'

const findSaved = async ({holderName}: Values) =>
  (await getApiDistributeWithdrawAddressList())?.find(
    ({receiverInfo}) => receiverInfo?.holderName === holderName && !receiverInfo.bankName,
  )

/**
 * The form for a payout together with the salary. The identity number is sent to the backend and stored nowhere in the
 * app.
 */
export default function PayoutForm() {
  const form = useRef<FormHandle<Values>>(null)
  const createOnce = useSafeRetry(findSaved)
  const [save, isSaving, isStillShown] = useSendOnce(async () => {
    const {values} = await form.current!.submitFields()
    if (!values) return
    await createOnce(() => postApiDistributeWithdrawAddressCreate(values), values)
    Toast.info(t('distribution.withdraw.saved'))
    if (!(await isStillShown(DOUBLE_TAP_MS))) return // The second tap of a double tap would press a button of the list.
    // Leads to the list of payout methods, also after a link that has opened this form alone.
    NavigationService.goBack()
    NavigationService.navigate('DistributionWithdrawTypeList')
  })

  return (
    <PageContainer title={t('distribution.withdraw.newMethod')}>
      <Sections>
        <FormSection<Values> ref={form} fields={getFields()} />
      </Sections>
      <BottomBar>
        <BarButton loading={isSaving} onPress={save}>
          {t('trade.address.save')}
        </BarButton>
      </BottomBar>
    </PageContainer>
  )
}
