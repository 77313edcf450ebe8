import {View} from 'react-native'
import {PageContainer} from '@/components/common/page-container'
import {useRouteParams} from '@/hooks/use-route-params'
import {Loading} from '@/kit/loading'
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'
import {useVisit} from './use-visit'

declare module '@/services/navigation/types' {
  interface RouteParams {
    IntegrateThirdHome: {
      /** A key of `services`. */
      thirdId: number
      from?: string
    }
  }
}

const styles = createStyle({waiting: {flex: 1, justifyContent: 'center', paddingBottom: 88}})

/** Sends the user to a partner's health service, and back when they return to the app. */
export default function PartnerService() {
  const isBusy = useVisit(useRouteParams<'IntegrateThirdHome'>({thirdId: 'number'}))
  return (
    <PageContainer title="" name={t('integrateThird.title')}>
      {isBusy && (
        <View style={styles.waiting}>
          <Loading />
        </View>
      )}
    </PageContainer>
  )
}
