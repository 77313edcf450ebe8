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
import {showConfirmDialog} from '@/utils/dialogs'
import {PatientCard} from './patient-card'

/** The endpoint returns all patients at once. */
async function getPatients() {
  const data = (await getPatientListApi()) ?? []
  return {data, total: data.length}
}

export default function PatientList() {
  const list = usePagination({getData: getPatients, isOnShow: true, endText: 'patient.list.end'})
  /** The patient who has just been made the default, until the list has been loaded again. */
  const [usual, setUsual] = useState<{id: number; isNewIn: typeof list.result}>()
  const usualId = usual?.isNewIn === list.result ? usual?.id : undefined

  const [makeDefault] = useSendLast(String, async (id: number) => {
    setUsual({id, isNewIn: list.result})
    try {
      await updatePatientApi({id, isDefault: true})
    } catch (error) {
      setUsual(undefined)
      throw error
    }
    list.reload()
  })

  return (
    <PageContainer title={t('user.home.service.patients')}>
      <PagedList
        list={list}
        extraData={usualId}
        empty={<NoData kind="people" text={t('patient.list.empty')} />}
        renderItem={({item}) => (
          <PatientCard
            patient={item}
            isDefault={usualId === undefined ? !!item.isDefault : item.id === usualId}
            onMakeDefault={() =>
              showConfirmDialog(t('patient.list.makeDefault'), undefined, () => void makeDefault(item.id))
            }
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
