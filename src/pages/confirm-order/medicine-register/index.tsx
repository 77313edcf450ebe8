/*
 * Shows the buyer's details in a form that starts with those in the checkout draft, if there are
 * any. Saving has the form check all fields; the answers then go into the draft as `medicineInfo`,
 * and the page closes.
 */
import {useRef} from 'react'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {FormSection} from '@/components/common/form-section'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {useSendOnce} from '@/hooks/use-send-once'
import type {FormHandle} from '@/kit/form-builder'
import {refresh, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {getFields} from './fields'
import type {Buyer} from './fields'

/** Registers the buyer of a prescription medicine. The checkout sends these answers with the order. */
export default function MedicineRegister() {
  const {preOrderCommonData} = useCommonData()
  const form = useRef<FormHandle<Buyer>>(null)
  const [save] = useSendOnce(async () => {
    const {values: medicineInfo} = await form.current!.submitFields()
    // No values means that the form has refused an answer. The page stays, and the draft keeps
    // what it had.
    if (!medicineInfo) return
    // The other choices are taken from the draft as it is now, not as it was at the last render.
    await refresh('preOrderCommonData', (now) => ({...now, medicineInfo}))
    NavigationService.goBack()
  })
  return (
    <PageContainer title={t('trade.medicineRegister.title')}>
      <Sections>
        <FormSection<Buyer>
          ref={form}
          title={t('trade.medicineRegister.heading')}
          initialValues={preOrderCommonData?.medicineInfo}
          fields={getFields()}
        />
      </Sections>
      <BottomBar>
        <BarButton onPress={save}>{t('trade.address.save')}</BarButton>
      </BottomBar>
    </PageContainer>
  )
}
