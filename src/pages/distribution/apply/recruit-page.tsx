import {useEffect} from 'react'
import {View} from 'react-native'
import {LoadFailed} from '@/components/common/load-failed'
import {SkeletonBlock} from '@/components/common/skeleton'
import {useDesign} from '@/design/engine/use-design'
import {DesignPage} from '@/design/page'
import {changeSite} from '@/services/design-site'
import {useEnv} from '@/services/environment'
import {t} from '@/services/intl'
import {styles} from './style'

/** The design site that has the operator's page about selling. */
export const RECRUIT_SCOPE = 'o2o'

const banner = <SkeletonBlock style={styles.banner} />

/** The operator's page above the form, which works without it. */
export function RecruitPage({path}: {path: string}) {
  const host = useEnv().o2oDesignHost
  const hasSite = !!useDesign().scopeData[RECRUIT_SCOPE]?.hasInitial
  useEffect(() => {
    if (!hasSite) void changeSite({scope: RECRUIT_SCOPE, host})
  }, [hasSite, host])

  return (
    <View>
      <DesignPage
        path={path}
        scope={RECRUIT_SCOPE}
        currentPageName={t('distribution.apply.distributorApply')}
        loading={banner}
        failed={(retry) => retry && <LoadFailed size="small" onRetry={retry} />}
      />
    </View>
  )
}
