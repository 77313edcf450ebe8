import {useEffect} from 'react'
import {InfoRow} from '@/components/common/info-row'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {refresh, useCommonData} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import type {PlainRoute} from '@/services/navigation/types'
import {categories} from '../shared/categories'
import type {Category} from '../shared/categories'
import {COLLECTED} from '../shared/documents'
import {useCounts} from './counts'

/** A category that the app uses on the phone: the next page tells how often. */
const OnPhone = ({type}: {type: Category}) => (
  <InfoRow label={categories[type].name} onPress={() => NavigationService.navigate('PersonalInfoDetail', {type})} />
)

interface KeptProps {
  title: string
  /** Nothing where nobody counts. */
  count?: number | string
  /** What it was collected for. */
  note: string
  to: PlainRoute
}

/** A category that the backend keeps, with the page that manages it. */
const Kept = ({title, count, note, to}: KeptProps) => (
  <InfoRow
    label={title}
    hint={note}
    value={count === undefined ? undefined : `已收集${count}条`}
    onPress={() => NavigationService.navigate(to)}
  />
)

const MEDICINE = '购买药品时收集，用于问诊和开具处方'

/** Everything that the mall knows of the user. */
export default function PersonalInfoList() {
  const {id} = useCommonData().user
  useEffect(() => {
    if (id) void refresh('cartCount')
  }, [id])
  const {cards, people, demands, addresses, orders, favourites, evaluations, cart} = useCounts()

  return (
    <PageContainer title={COLLECTED}>
      <Sections>
        <Section title="用户基本资料">
          <OnPhone type="avatar" />
          <OnPhone type="nickname" />
          <OnPhone type="birthday" />
          <OnPhone type="gender" />
          <OnPhone type="mobile" />
          <Kept title="会员卡号" count={cards} note="绑定会员卡时收集，用于绑定或开通会员" to="MemberCardList" />
          <Kept title="实名认证" count={people} note={MEDICINE} to="UserCertification" />
        </Section>
        <Section title="用药信息">
          <Kept title="病史" count={demands} note={MEDICINE} to="PrescriptionList" />
          <Kept title="症状" count={demands} note={MEDICINE} to="PrescriptionList" />
          <Kept title="问诊人信息" count={people} note={MEDICINE} to="UserCertification" />
        </Section>
        <Section title="交易信息">
          <Kept
            title="收货地址信息"
            count={addresses}
            note="添加和管理收货地址时收集，包括收货人姓名、地址和电话，用于配送"
            to="AddressManage"
          />
          <Kept title="订单信息" count={orders} note="完成和管理订单时收集，用于履行订单" to="Orders" />
          <Kept title="购物车信息" count={cart} note="加入和管理购物车时收集，用于履行订单" to="TabCart" />
          <Kept
            title="收藏夹信息"
            count={favourites}
            note="管理收藏时收集，用于展示收藏的商品和店铺"
            to="MyCollection"
          />
          <Kept title="搜索记录信息" note="搜索商品时收集，用于更好地展示商品" to="SearchPop" />
          <Kept title="评价信息" count={evaluations} note="评价商品时收集，用于履行订单" to="CommentList" />
        </Section>
        <Section title="其他信息">
          <OnPhone type="useImage" />
          <OnPhone type="usePosition" />
          <OnPhone type="phoneState" />
        </Section>
      </Sections>
    </PageContainer>
  )
}
