/*
 * Loads the distributor's shop and renders the form once there is an answer. `ShopForm` needs the
 * loaded shop from its first render, as it takes the initial values from it.
 */
import {getApiDistributeShopDetail} from '@/api/distribute/shop'
import {Answered} from '@/components/common/answered'
import {PageContainer} from '@/components/common/page-container'
import {useAnswer} from '@/hooks/use-answer'
import {t} from '@/services/intl'
import {ShopForm} from './shop-form'

export default function ShopEdit() {
  const shop = useAnswer(getApiDistributeShopDetail, undefined, {once: true})
  return (
    <PageContainer title={t('distribution.shopEdit.shopInfo')}>
      <Answered answer={shop}>{(saved) => <ShopForm saved={saved} />}</Answered>
    </PageContainer>
  )
}
