/*
 * Shows the certified people as cards and leads to the form that adds or changes them. Each card
 * passes on only the id, so the form has to look the person up itself. A removal goes to the
 * backend first, and then the list is asked for again, so the cards follow the backend's answer
 * and not a local copy. An empty answer brings a notice and a button to certify somebody.
 */
import {deleteApiBasicUserCertificationDeleteById, getApiBasicUserCertificationList} from '@/api/basic/certification'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {CardFoot} from '@/components/common/card-foot'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Rows} from '@/components/common/rows'
import {Sections} from '@/components/common/section'
import {CertifiedPersonCard} from '@/components/pharmacy/certified-person'
import {useAnswer} from '@/hooks/use-answer'
import {useSendOnce} from '@/hooks/use-send-once'
import {Loading} from '@/kit/loading'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {maskIdNumber, maskRealName} from '@/utils/mask'

/** The people whose legal names are verified. A person can be added here only while there is none. */
export default function Certifications() {
  const people = useAnswer(getApiBasicUserCertificationList)
  const [remove, isRemoving] = useSendOnce(async (id: number) => {
    await deleteApiBasicUserCertificationDeleteById({id})
    // Comes after the deletion, since an earlier answer would still hold the removed person. If
    // the deletion fails, this is skipped.
    await people.refetch()
  })

  return (
    <PageContainer title={t('user.userSetting.userCertification')}>
      <Answered answer={people} empty={<Nobody />}>
        {(rows) => (
          <Sections>
            <Rows rows={rows}>
              {({id, name, certificateNumber}) => (
                <CertifiedPersonCard name={maskRealName(name)} certificateNumber={certificateNumber}>
                  <CardFoot
                    about={`${maskRealName(name)}\n${maskIdNumber(certificateNumber)}`}
                    onEdit={() => NavigationService.navigate('CreateCertification', {id})}
                    onRemove={() => remove(id)}
                  />
                </CertifiedPersonCard>
              )}
            </Rows>
          </Sections>
        )}
      </Answered>
      <Loading toast visible={isRemoving} />
    </PageContainer>
  )
}

/**
 * The button passes no `id`, so the form takes its path for somebody new. It gets no `afterCreate`
 * either, and therefore goes back by itself after saving.
 */
const Nobody = () => (
  <>
    <NoData kind="people" text={t('user.certification.youHaveNotAddCertificationInfo')} />
    <BottomBar>
      <BarButton onPress={() => NavigationService.navigate('CreateCertification')}>
        {t('user.certification.newCertification')}
      </BarButton>
    </BottomBar>
  </>
)
