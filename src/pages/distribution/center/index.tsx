/*
 * Puts the distributor's centre together from four independent requests, so a failure of one
 * leaves the other parts usable. Only a failed income brings up the retry link, which then repeats
 * all four. A user who proves to be no distributor is handed to `openDistribution`, which replaces
 * this page.
 */
import {getApiDistributeConfigDetail} from '@/api/distribute/distributor'
import {getApiDistributeIncomeDetail} from '@/api/distribute/income'
import {getApiDistributeShopDetail} from '@/api/distribute/shop'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {useAnswer} from '@/hooks/use-answer'
import {useLeaveEmptyPage} from '@/hooks/use-leave-empty-page'
import {useCommonData} from '@/services/common-data'
import {openDistribution, reloadDistributor} from '@/services/distribution'
import {t} from '@/services/intl'
import {Balance} from './balance'
import {Entries} from './entries'
import {ShopHead} from './shop-head'

/**
 * Defined outside the component, so it is the same function at each render, and it drops any
 * arguments its caller may pass.
 */
const getConfig = () => getApiDistributeConfigDetail()

export default function DistributorCentre() {
  const {distributorInfo} = useCommonData()
  const income = useAnswer(getApiDistributeIncomeDetail)
  const shop = useAnswer(getApiDistributeShopDetail)
  const config = useAnswer(getConfig)
  const standing = useAnswer(reloadDistributor)

  // A failed request alone doesn't prove anything. The user only has to leave if the backend answers that they are no
  // distributor.
  const isKnown = standing.data !== undefined
  // When offline from the start, for example, the income fails but `standing.data` stays
  // undefined, so the user isn't sent away.
  const isStranger = income.isError && isKnown && !distributorInfo.id
  useLeaveEmptyPage(isStranger, () => openDistribution('replace'))

  // Whatever broke the income may have hit the other requests too. They run side by side, and
  // nothing waits for them.
  const retry = () => [income, shop, config, standing].forEach(({refetch}) => void refetch())

  return (
    <PageContainer title={t('distribution.share.shareAndMakeMoney')} trackTitle="分销员个人中心">
      <Sections>
        <ShopHead shop={shop.data} isPending={shop.isPending} />
        <Balance income={income.data} onRetry={income.isError ? retry : undefined} />
        <Entries shop={shop.data} config={config.data} />
      </Sections>
    </PageContainer>
  )
}
