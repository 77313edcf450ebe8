import {deleteApiBasicUserCertificationDeleteById, postApiBasicUserCertificationSave} from '@/api/basic/certification'
import type {CertifiedPerson} from '@/api/basic/certification'
import {Answered} from '@/components/common/answered'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {CardFoot} from '@/components/common/card-foot'
import {NoData} from '@/components/common/no-data'
import {Rows} from '@/components/common/rows'
import {CertifiedPersonCard} from '@/components/pharmacy/certified-person'
import {useSendOnce} from '@/hooks/use-send-once'
import {Loading} from '@/kit/loading'
import {t} from '@/services/intl'
import {maskIdNumber} from '@/utils/mask'
import {styles} from './style'
import type {usePatient} from './use-patient'

interface Props {
  people: ReturnType<typeof usePatient>['people']
  onChoose: (person: CertifiedPerson) => void
  /** Called when a person was deleted, or when another one has become the default. */
  onChanged: (deleted?: CertifiedPerson) => Promise<unknown>
  visible: boolean
  onClose: () => void
}

export function PersonSheet({people, onChoose, onChanged, ...sheet}: Props) {
  const [change, isChanging] = useSendOnce(async (send: () => Promise<unknown>, deleted?: CertifiedPerson) => {
    await send()
    await onChanged(deleted)
  })
  return (
    <>
      <BottomSheet {...sheet} title={t('prescription.requirement.choosePerson')} bodyStyle={styles.people}>
        <Answered
          size="small"
          answer={people}
          empty={<NoData size="small" kind="people" text={t('user.certification.youHaveNotAddCertificationInfo')} />}
        >
          {(rows) => (
            <Rows rows={rows}>
              {(person) => (
                <CertifiedPersonCard
                  name={person.name ?? ''}
                  certificateNumber={person.certificateNumber}
                  onPress={() => onChoose(person)}
                >
                  <CardFoot
                    about={`${person.name}\n${maskIdNumber(person.certificateNumber)}`}
                    text={t('prescription.requirement.defaultPerson')}
                    isDefault={person.isDefault}
                    onMakeDefault={() =>
                      change(() => postApiBasicUserCertificationSave({id: person.id, isDefault: true}))
                    }
                    onRemove={() => change(() => deleteApiBasicUserCertificationDeleteById({id: person.id}), person)}
                  />
                </CertifiedPersonCard>
              )}
            </Rows>
          )}
        </Answered>
      </BottomSheet>
      <Loading toast visible={isChanging} />
    </>
  )
}
