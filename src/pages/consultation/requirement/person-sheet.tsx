/*
 * Lists the user's certified people in a bottom sheet, where one can be chosen, made the default
 * or removed. The list and what happens to the form belong to the caller: the sheet sends the
 * requests for a new default or a removal and reports through `onChoose` and `onRemoved`. Both
 * changes run through one `change` function, whose pending state shows the loading toast.
 */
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
  /**
   * Awaited after the deletion, so its promise should settle when the form and the list are up to
   * date.
   */
  onRemoved: (person: CertifiedPerson) => Promise<unknown>
  visible: boolean
  onClose: () => void
}

export function PersonSheet({people, onChoose, onRemoved, ...sheet}: Props) {
  // One instance serves all rows and both actions, so `isChanging` doesn't depend on which card
  // was pressed.
  const [change, isChanging] = useSendOnce((step: () => Promise<unknown>) => step())
  // The choice comes first, so the form shows this person even if saving or the refetch fails.
  const makeDefault = async (person: CertifiedPerson) => {
    onChoose(person)
    await postApiBasicUserCertificationSave({id: person.id, isDefault: true})
    await people.refetch()
  }
  // If the deletion fails, `onRemoved` isn't called and the form keeps its person.
  const remove = async (person: CertifiedPerson) => {
    await deleteApiBasicUserCertificationDeleteById({id: person.id})
    await onRemoved(person)
  }
  return (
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
                  onMakeDefault={() => change(() => makeDefault(person))}
                  onRemove={() => change(() => remove(person))}
                />
              </CertifiedPersonCard>
            )}
          </Rows>
        )}
      </Answered>
      <Loading toast visible={isChanging} />
    </BottomSheet>
  )
}
