import {useState} from 'react'
import {View} from 'react-native'
import {LoadFailed} from '@/components/common/load-failed'
import {SkeletonBlock} from '@/components/common/skeleton'
import {useDesign} from '@/design/engine/use-design'
import {DesignPage} from '@/design/page'
import {useSite} from '@/hooks/use-site'
import {useEnv} from '@/services/environment'
import {t} from '@/services/intl'
import {styles} from './style'

/** The design site with the operator's page for applicants. This is Market's site if Market has been opened. */
export function useRecruitHost() {
  const {o2oDesignHost} = useEnv()
  const {hasInitial, host} = useDesign().scopeData.o2o ?? {}
  return useState((hasInitial && host) || o2oDesignHost)[0]
}

const banner = <SkeletonBlock style={styles.banner} />

/** The operator's page above the form. If it fails, the form still works. */
export function RecruitPage({path, host}: {path: string; host: string}) {
  const {ownScope} = useSite({scope: 'o2o', host})
  return (
    <View>
      <DesignPage
        path={path}
        scope={ownScope}
        currentPageName={t('distribution.apply.distributorApply')}
        loading={banner}
        failed={(retry, error) => retry && <LoadFailed size="small" error={error} onRetry={retry} />}
      />
    </View>
  )
}
