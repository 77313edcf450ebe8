/*
 * Collects the registration in a form and puts it into the checkout draft. A registration already
 * in the draft fills the form by itself; without one, the user's certified name, identity number
 * and mobile number are offered as they arrive. Saving asks for the promise first, then for valid
 * answers, and only then writes to the draft and goes back.
 */
import {useEffect, useRef, useState} from 'react'
import type {ScrollViewInstance} from 'react-native'
import {getApiBasicUserCertificationDefault} from '@/api/basic/certification'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {FormSection} from '@/components/common/form-section'
import {OtherPapers} from '@/components/common/form-section/other-papers'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {useAnswer} from '@/hooks/use-answer'
import {useSendOnce} from '@/hooks/use-send-once'
import {Checkbox} from '@/kit/checkbox'
import type {FormHandle} from '@/kit/form-builder'
import {Toast} from '@/kit/toast'
import type {MedicineRegistration} from '@/services/checkout'
import {refresh, shopperMobileOf, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {toIdNumber} from '@/utils/identity-card'
import {getFields} from './fields'
import {styles} from './style'

/**
 * Registers the buyer of medicines that are restricted during an epidemic. The checkout sends these answers with the
 * order.
 */
export default function EpidemicRegister() {
  const data = useCommonData()
  const saved = data.preOrderCommonData?.buyerInformation
  const mobile = shopperMobileOf(data)
  const form = useRef<FormHandle<MedicineRegistration>>(null)
  const scroller = useRef<ScrollViewInstance>(null)
  const unstored = useRef(false)
  const [isPromised, setPromised] = useState(false)
  // With a saved registration there is no request, as its buyer may be somebody other than the
  // user.
  const {data: person} = useAnswer(saved ? null : getApiBasicUserCertificationDefault, undefined, {once: true})
  // Runs again when the certification or the mobile number arrives, since either may come after
  // the form is shown. The form's ref is set by then, because React attaches refs before it runs
  // effects.
  useEffect(() => {
    if (saved) return
    const {name, certificateNumber} = person ?? {}
    const own = {name, idCard: toIdNumber(certificateNumber), contactDetails: mobile}
    // Name and identity number are named together because they describe one person. If 林大山 has
    // been typed when the data of 林小满 arrive, the number stays empty.
    form.current!.fillIn(own, ['name', 'idCard'])
  }, [saved, person, mobile])

  const [save] = useSendOnce(async () => {
    if (!isPromised) {
      scroller.current?.scrollToEnd() // The promise stands last.
      return Toast.info(t('epidemicRegister.promiseMissing'))
    }
    const {values: buyerInformation} = await form.current!.submitFields()
    // Without values some answer was refused, so the page stays open and the draft unchanged.
    if (!buyerInformation) return
    // Starts from the newest draft, so that address, coupons and other choices are kept.
    await refresh('preOrderCommonData', (now) => ({...now, buyerInformation}))
    NavigationService.goBack()
  })

  return (
    <PageContainer title={t('epidemicRegister.title')}>
      <Sections ref={scroller}>
        <FormSection<MedicineRegistration>
          ref={form}
          title={t('trade.medicineRegister.heading')}
          initialValues={saved}
          fields={getFields(unstored)}
        />
        <OtherPapers />
        <Checkbox checked={isPromised} style={styles.promise} onChange={setPromised}>
          {t('epidemicRegister.promise')}
        </Checkbox>
      </Sections>
      <BottomBar>
        <BarButton onPress={save}>{t('trade.address.save')}</BarButton>
      </BottomBar>
    </PageContainer>
  )
}
