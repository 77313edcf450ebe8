/*
 * Lists the patients and lets the user choose the default one. The choice shows at once, before
 * the server has answered, and is kept apart from the loaded items. It gives way to their own
 * flags when a reload brings a new result or the request fails.
 */
import {useState} from 'react'
import {getPatientListApi, updatePatientApi} from '@/api/basic/patient'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {usePagination} from '@/hooks/use-pagination'
import {useSendLast} from '@/hooks/use-send-once'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {PatientCard} from './patient-card'

/** All patients come at once. In a `PagedList` the user can still pull to refresh, and sees where the list ends. */
async function getPatients() {
  // A null answer counts as an empty list.
  const data = (await getPatientListApi()) ?? []
  return {data, total: data.length}
}

export default function PatientList() {
  const list = usePagination({getData: getPatients, refreshOnReturn: true, endText: 'patient.list.end'})
  /** The patient who has just been made the default, until the list has been loaded again. */
  const [newDefault, setNewDefault] = useState<{id: number; isNewIn: typeof list.result}>()
  // The mark counts only for the result it was set in. A new result object outdates it without any
  // clean-up.
  const newDefaultId = newDefault?.isNewIn === list.result ? newDefault?.id : undefined

  const [makeDefault] = useSendLast(String, async (id: number) => {
    setNewDefault({id, isNewIn: list.result})
    try {
      await updatePatientApi({id, isDefault: true})
    } catch (error) {
      // Shows the stored default again. The error is passed on to `useSendLast`.
      setNewDefault(undefined)
      throw error
    }
    list.reload()
  })

  // While `newDefaultId` is set, the items' own flags are ignored: if patient 3 is stored as the
  // default and 7 was just chosen, only 7 is shown as the default.
  return (
    <PageContainer title={t('user.home.service.patients')}>
      <PagedList
        list={list}
        extraData={newDefaultId}
        empty={<NoData kind="people" text={t('patient.list.empty')} />}
        renderItem={({item}) => (
          <PatientCard
            patient={item}
            isDefault={newDefaultId === undefined ? !!item.isDefault : item.id === newDefaultId}
            onMakeDefault={() => makeDefault(item.id)}
          />
        )}
      />
      <BottomBar>
        <BarButton onPress={() => NavigationService.navigate('PatientEdit', {type: 'add'})}>
          {t('patient.list.add')}
        </BarButton>
      </BottomBar>
    </PageContainer>
  )
}
