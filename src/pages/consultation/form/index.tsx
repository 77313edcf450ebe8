/*
 * Collects the patient, the diseases for each medicine and optional pictures, and turns them into
 * a purchase order when the buyer submits. `useMedicines` and `usePatients` supply the loaded data
 * and the choices, while the pictures and their upload state live in the component. On submit,
 * `prepare` checks all of it and builds the order, which `useSubmitRequest` takes from there. The
 * lower half of the page waits until both patients and indications have stopped pending for the
 * first time.
 */
import {useState} from 'react'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {PageContainer} from '@/components/common/page-container'
import {Steady, SteadyRow} from '@/components/common/rows/steady'
import {Section, Sections} from '@/components/common/section'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {explainGuardian} from '@/components/pharmacy/controls/guardian'
import {PharmacyPictures} from '@/components/pharmacy/pharmacy-pictures'
import {ProcessDescription} from '@/components/pharmacy/process-description'
import {useHasBeen} from '@/hooks/use-has-been'
import {useLeaveWithoutCheckout} from '@/hooks/use-leave-without-checkout'
import {useRouteParams} from '@/hooks/use-route-params'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {lacksGuardian} from '@/utils/identity-card'
import {nameHealth} from './health'
import {heading} from './heading'
import {Medicine} from './medicine'
import {toLines} from './medicines'
import {NextSteps} from './next-steps'
import {editPatient, Health, Patients} from './patients'
import {styles} from './style'
import {useMedicines} from './use-medicines'
import {usePatients} from './use-patients'
import {describePatient, useSubmitRequest} from './use-submit-request'

const PHOTOS = ['jpg', 'jpeg', 'png', 'gif', 'webp']

/**
 * Stands in for the whole lower half before the first layout, and for the medicines alone while
 * `Answered` waits, so both waits look alike.
 */
const medicineSkeleton = (
  <Skeleton fits>
    <SkeletonBlock height={91} />
  </Skeleton>
)

/** The form in which a buyer names the patient and the diseases before a doctor prescribes the medicines. */
export default function Consultation() {
  const {shopSku, type, askedFor} = useRouteParams<'ConsultationInfo'>({askedFor: 'object'})
  const {goods, indications, isKnown, medicines, chosen, choose} = useMedicines(shopSku)
  useLeaveWithoutCheckout(goods.length > 0)
  // One string even for several pictures, as the picture field is set to `resType="string"`. It
  // stays empty if none is added, which doesn't stop the order.
  const [pictures, setPictures] = useState('')
  const [isUploading, setUploading] = useState(false)

  const {patients, patient: shown, findNewest, confirmHealth, choose: choosePatient} = usePatients(askedFor)

  // Whatever stands below the patients shows only after they and the medicines have loaded, or it would move under the
  // finger.
  const isLaidOut = useHasBeen(!patients.isPending && !indications.isPending)

  // Resolves to the goods, patient and order, or to undefined at the first check that fails. What
  // can be judged from the current state is checked before the awaited steps, so an incomplete
  // form is turned back without waiting.
  async function prepare() {
    // Until the list has been loaded again, it lacks a patient who has just been added.
    if (!shown && !patients.isLoading && !patients.isError) return void Toast.info(t('consultation.patientMissing'))
    // Has to come before the check of the diseases: with no medicines loaded, `some` finds nothing
    // missing and would let the order pass.
    if (!isKnown) return void indications.refetch()
    // Each medicine needs a disease of its own. With two medicines and a choice only at place 0,
    // `chosen[1]` is undefined, which counts as missing just like an empty list.
    if (medicines.some((_, place) => !chosen[place]?.length)) return void Toast.info(t('consultation.diseaseMissing'))
    // The order takes `pictures` as it stands, so a pending upload has to end first.
    if (isUploading) return void Toast.info(t('common.inputImage.pending'))
    // From here on this patient counts, not `shown`, which may be missing while the list loads or
    // after it failed.
    const patient = await findNewest()
    if (!patient) {
      void patients.refetch()
      return void Toast.info(t('consultation.patientMissing'))
    }
    // Comes before the health question, so that nobody confirms answers for a patient who must be
    // edited first. The attempt ends here, and the buyer has to submit again after editing.
    if (lacksGuardian(patient.certificateNumber, patient)) return void explainGuardian(() => editPatient(patient))
    if (!(await confirmHealth(patient))) return
    // `chosen` is matched to `medicines` by place, so both must come from the same render, as they
    // do here.
    const purchaseOrder = {
      preImageLink: pictures,
      purchaseOrderLineList: toLines(goods, medicines, chosen),
      baseData: {patientInfo: describePatient(patient)},
    }
    return {goods, patient, purchaseOrder}
  }
  const {submit, isBusy, isResting} = useSubmitRequest(type, askedFor?.unansweredId, prepare)

  // The first string for `Steady` changes with the patients or `isKnown`, the second with the
  // health answers, in the order of the row indexes. The disease section also stays while the
  // indications are unknown, so that `Answered` can show their state, and goes only if they are
  // known and empty.
  return (
    <PageContainer title={t('consultation.title')}>
      <Text style={[styles.note, styles.notice]}>{t('consultation.notice')}</Text>
      <Steady targets={isLaidOut ? [JSON.stringify([patients.data, isKnown]), shown ? nameHealth(shown) : ''] : []}>
        <Sections>
          <SteadyRow index={0}>
            <Section>
              <NextSteps />
            </Section>
            <Patients
              patients={patients}
              chosenId={shown?.id}
              hasSeveralGoods={goods.length > 1}
              onChoose={choosePatient}
            />
            {shown && <Health patient={shown} />}
            {isLaidOut ? (
              <SteadyRow index={1}>
                {(!isKnown || medicines.length > 0) && (
                  <Section
                    title={heading(t('consultation.diseases'), {
                      isRequired: true,
                      remark: t('consultation.severalDiseases'),
                    })}
                  >
                    <Answered answer={indications} size="small" skeleton={medicineSkeleton}>
                      {() =>
                        medicines.map((medicine, place) => (
                          <Medicine
                            key={place}
                            medicine={medicine}
                            chosen={chosen[place] ?? []}
                            onChoose={(diseases) => choose(place, diseases)}
                          />
                        ))
                      }
                    </Answered>
                  </Section>
                )}
                <Section
                  title={heading(t('consultation.proof'), {remark: t('consultation.proofHint')})}
                  style={styles.proof}
                >
                  <PharmacyPictures
                    resType="string"
                    maxSelect={6}
                    isShowTip={false}
                    fileTypes={PHOTOS}
                    value={pictures}
                    onChange={(now) => setPictures(String(now))}
                    onPending={setUploading}
                  />
                </Section>
                <Section flush>
                  <ProcessDescription isShowAction={false} />
                </Section>
              </SteadyRow>
            ) : (
              <Section>{medicineSkeleton}</Section>
            )}
          </SteadyRow>
        </Sections>
        <BottomBar>
          {/* Nobody can have read answers about the patient's health that have only just changed. */}
          <SteadyRow index={1} style={styles.submit}>
            <BarButton loading={isBusy} disabled={isResting || patients.isPending} onPress={submit}>
              {t('consultation.submit')}
            </BarButton>
          </SteadyRow>
        </BottomBar>
      </Steady>
    </PageContainer>
  )
}
