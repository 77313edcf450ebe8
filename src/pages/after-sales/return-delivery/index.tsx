/*
 * Lets the buyer report the parcel in which goods go back. The page looks the after-sale up by the
 * id in its route and shows the skeleton, the empty view or the form, depending on the answer. The
 * form checks its two fields, sends the report through a hook that allows one per after-sale, and
 * then leaves for the list.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {postApiTradeReverseBuyerReturn} from '@/api/trade/after-sales'
import type {ReverseTradeOrder} from '@/api/trade/after-sales'
import {afterSaleNameOf} from '@/components/after-sales/after-sale-name'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {GoodsSection} from '@/components/order/goods-section'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendOnce} from '@/hooks/use-send-once'
import {InputItem} from '@/kit/input-item'
import {Toast} from '@/kit/toast'
import type {MessageId} from '@/locales/zh-cn'
import {findAfterSale} from '@/pages/after-sales/shared/find-after-sale'
import {NoAfterSale} from '@/pages/after-sales/shared/no-after-sale'
import {ReturnAddress} from '@/pages/after-sales/shared/return-address'
import {useSendBackOnce} from '@/pages/after-sales/shared/use-send-back-once'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    ReturnDelivery: {roid: number}
  }
}

/** The form in which the buyer names the carrier and the number of the parcel that they have sent back. */
export default function ReturnDelivery() {
  // A missing id becomes 0, for which findAfterSale gives null without asking the backend.
  const {roid = 0} = useRouteParams<'ReturnDelivery'>({roid: 'number'})
  const answer = useAnswer(findAfterSale, roid, {once: true})
  return (
    <PageContainer title={t('trade.afterSales.returnFlowNumber')}>
      <Answered answer={answer} empty={<NoAfterSale />} skeleton={<Loading />}>
        {(afterSale) => <ParcelForm afterSale={afterSale} />}
      </Answered>
    </PageContainer>
  )
}

/**
 * Follows the layout of the form: the goods, the address as a title with three rows, and the two
 * fields. Change it together with the form, or the content jumps when it arrives.
 */
const Loading = () => (
  <Skeleton>
    <Section>
      <SkeletonBlock height={20} />
    </Section>
    <Section>
      {[22, 20, 20, 20].map((height, row) => (
        <SkeletonBlock key={row} height={height} />
      ))}
    </Section>
    <Section style={styles.loadingFields}>
      <SkeletonBlock height={20} />
      <SkeletonBlock height={20} />
    </Section>
  </Skeleton>
)

/**
 * Gives the first fault only, so the buyer reads one message at a time. No company gives the
 * message about the company, even if the number is wrong too. The number SF1 passes, while "SF 1"
 * fails because of the space.
 */
function faultOf(company: string, code: string): MessageId | null {
  if (!company) return 'trade.afterSales.pleasInputCourierCompany'
  if (!code) return 'trade.afterSales.pleaseEnterTrackingNumber'
  return /^[a-zA-Z\d]+$/.test(code) ? null : 'trade.afterSales.pleaseEnterCorrectTrackingNumber'
}

function ParcelForm({afterSale}: {afterSale: ReverseTradeOrder}) {
  const {id} = afterSale
  const [company, setCompany] = useState('')
  const [code, setCode] = useState('')
  // The mode must equal the returnMode of the request below, because the hook recognises an
  // earlier report by it.
  const sendBackOnce = useSendBackOnce(id, 'SELF_DELIVERY')
  const [submit, isBusy, isStillShown] = useSendOnce(async () => {
    // The fields are checked before anything is sent, so a fault does not use up the one report.
    const fault = faultOf(company, code)
    if (fault) return Toast.info(t(fault), 1)
    const packageInfo = {reverseOrderId: id, serviceCode: code, serviceProvider: {name: company}}
    // The text describes the parcel of this attempt, but the result names the one that the shop
    // knows of. If SF1 was reported, its answer was lost and the buyer then enters SF2, the result
    // still says SF1. The message must therefore use the result, not the fields.
    const parcel = await sendBackOnce(
      () => postApiTradeReverseBuyerReturn({id, packageInfo, returnMode: 'SELF_DELIVERY'}),
      `${company} ${code}`,
    )
    // Comes before the check below, so that buyers who have left the form are told as well.
    Toast.success(`${t('trade.afterSales.submitted')}\n${parcel}`)
    // If another page is shown by now, going back would close that one instead of this form.
    if (!(await isStillShown())) return
    NavigationService.goBack() // The back button of the list must not lead to this form.
    NavigationService.navigate('AfterSales')
  })
  // Shared by both inputs. The whole style sheet goes along, since the width of the labels is set
  // there.
  const field = {clear: true, placeholder: t('trade.afterSales.pleaseInput'), styles}
  return (
    <>
      <Sections>
        <GoodsSection name={afterSaleNameOf(afterSale)} />
        <ReturnAddress afterSale={afterSale} />
        <Section flush>
          <InputItem {...field} value={company} onChange={setCompany}>
            {t('common.expressCompany.company')}
          </InputItem>
          <View style={styles.line} />
          <InputItem {...field} autoCapitalize="characters" autoCorrect={false} value={code} onChange={setCode}>
            {t('common.expressCompany.trackingCode')}
          </InputItem>
        </Section>
      </Sections>
      <BottomBar>
        <BarButton loading={isBusy} onPress={submit}>
          {t('member.comment.submit')}
        </BarButton>
      </BottomBar>
    </>
  )
}
