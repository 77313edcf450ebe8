/*
 * Books a courier who fetches the goods of an after-sale. The page loads the addresses and the
 * name of the goods, then the hours for one place, and lets the buyer choose a sender and a time.
 * The text of that place is part of the query for the hours and also the key of the chosen time.
 * Submit checks the time, settles the address, books through sendBackOnce and, if the page is
 * still shown, moves on to the after-sale.
 */
import {useCallback, useState} from 'react'
import type {ReceiveAddress} from '@/api/basic/address'
import {bookPickup, findPickupHours, findReturnAddresses} from '@/api/trade/courier-pickup'
import {useChosenAddress} from '@/components/address/use-chosen-address'
import {afterSaleNameOf} from '@/components/after-sales/after-sale-name'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {InfoRow} from '@/components/common/info-row'
import {laterSheet} from '@/components/common/later-sheet'
import {PageContainer} from '@/components/common/page-container'
import {Place} from '@/components/common/place'
import {Section, Sections} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {GoodsSection} from '@/components/order/goods-section'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendOnce} from '@/hooks/use-send-once'
import {useSheet} from '@/hooks/use-sheet'
import {Toast} from '@/kit/toast'
import {readAddress} from '@/services/address'
import {getCommonData, refresh} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService, useScreenFocusEffect} from '@/services/navigation'
import {findAfterSale} from '../shared/find-after-sale'
import {NoAfterSale} from '../shared/no-after-sale'
import {useSendBackOnce} from '../shared/use-send-back-once'
import {describeVisit, isOver} from './times'

const TimeSheet = laterSheet(() => import('./time-sheet'))

declare module '@/services/navigation/types' {
  interface RouteParams {
    SFDoorToDoor: {reverseOrderId?: number; reverseTradeOrderCode?: string}
  }
}

/**
 * Both requests run at the same time, and the answer fails if either does. They share one id, so
 * the addresses and the goods belong to the same after-sale.
 */
async function findReturn(asked: Parameters<typeof findReturnAddresses>[0]) {
  const [addresses, afterSale] = await Promise.all([
    findReturnAddresses(asked),
    findAfterSale(asked[0].reverseTradeOrder.id),
  ])
  // Without an after-sale the result is falsy, even if addresses were found.
  return afterSale && {...addresses, goods: afterSaleNameOf(afterSale)}
}

export default function BookPickup() {
  const {reverseOrderId = 0, reverseTradeOrderCode} = useRouteParams<'SFDoorToDoor'>({reverseOrderId: 'number'})
  const afterSale = {reverseTradeOrder: {id: reverseOrderId}, reverseTradeOrderCode}
  // An id of 0 stands for a missing parameter; there is no loader then, and NoAfterSale is shown
  // below.
  const answer = useAnswer(reverseOrderId ? findReturn : null, [afterSale], {once: true})
  const {tradeContract, returnAddress} = answer.data ?? {}
  const orderAddress = tradeContract?.selectedAddress

  const {address: chosen, choose, findNewest} = useChosenAddress()
  // For the sender the chosen address goes before the order's own. For the hours below it is the
  // other way round.
  const sender = chosen ?? orderAddress
  // The address book writes the chosen address into this slot. It is emptied at once, since the next return of goods
  // must not find it.
  useScreenFocusEffect(
    useCallback(() => {
      const {doorToDoorSelectedAd: address} = getCommonData()
      // The slot is empty when the buyer comes back without choosing, and the earlier choice
      // stays.
      if (!address) return
      choose(address)
      void refresh('doorToDoorSelectedAd', null)
    }, []),
  )

  // The hours are loaded once, for the order's own address. Orders that were collected from a store have none, so the
  // chosen address is used.
  const place = orderAddress ?? chosen
  const query = hoursQueryOf(place)
  const hours = useAnswer(place ? findPickupHours : null, [query], {once: true, exact: true})
  // The chosen time stands under the text of its address, because a courier may come to another place at other hours.
  const [times, setTimes] = useState<Record<string, string | undefined>>({})
  const bookTime = times[query.address]
  // Replaces the whole record, so at most one time is kept. After a time for address A, choosing
  // one for B drops the first, and going back to A asks for a time again.
  const setBookTime = (time?: string) => setTimes({[query.address]: time})
  const {key, open, ...sheet} = useSheet()

  const chooseSender = () => NavigationService.push('SelectAddress', {selectedId: sender?.id, from: 'SFDoorToDoor'})

  const sendBackOnce = useSendBackOnce(reverseOrderId, 'SF_PICK_UP')
  const [submit, isSending, isStillShown] = useSendOnce(async () => {
    if (!bookTime) return Toast.info(t('trade.afterSales.sfdoortodoor.timeMissing'))
    // The time was ahead when it was chosen, but the page may have stayed open for hours since.
    if (isOver(bookTime)) {
      setBookTime(undefined) // The row asks for another time.
      return Toast.info(t('trade.common.timeOver'))
    }
    // A chosen address is read again, because it may have been edited or deleted in the address
    // book since. The order's own is used as it was loaded.
    const address = chosen || !orderAddress ? await findNewest() : orderAddress
    const {id, districtList} = address
    const pickup = {...afterSale, bookTime, sendAddress: {id, districtList}, returnMode: 'SF_PICK_UP'} as const
    // The message shows what this returns, not the text passed in, since an earlier try may have
    // booked already. If 10:00-11:00 was booked but its answer got lost, a second try with
    // 11:00-12:00 still reports 10:00-11:00.
    const visit = await sendBackOnce(
      () => bookPickup([pickup]),
      `${describeVisit(bookTime)}\n${readAddress(address).text}`,
    )
    Toast.success(`${t('trade.afterSales.sfdoortodoor.placeOrderSuccess')}\n${visit}`)
    // The booking stands even if the buyer has left. Navigating now would pull them away from
    // another page.
    if (!(await isStillShown())) return
    NavigationService.goBack() // The page of this after-sale may be open below already.
    // As goBack has removed this page, the way back from the after-sale doesn't lead to the
    // booking again.
    NavigationService.navigate('ASDetail', {asid: reverseOrderId})
  })

  return (
    <PageContainer title={t('trade.afterSales.sfDoorToDoor')}>
      {reverseOrderId ? (
        <Answered answer={answer} empty={<NoAfterSale />} skeleton={<Skeleton kind="detail" />}>
          {({goods}) => (
            <>
              <Sections>
                <GoodsSection name={goods} />
                <Section>
                  <Place
                    icon="shangmenqujian-jijianren"
                    {...factsOf(sender)}
                    note={t('trade.afterSales.sender')}
                    onPress={chooseSender}
                  />
                </Section>
                {returnAddress && (
                  <Section>
                    <Place
                      icon="shangmenqujian-shoujianren"
                      {...factsOf(returnAddress)}
                      note={t('trade.afterSales.receiver')}
                    />
                  </Section>
                )}
                <Section>
                  <InfoRow label={t('trade.common.shippingMethod')} value={t('trade.afterSales.sfPickup')} />
                  <InfoRow
                    label={t('trade.common.shippingTime')}
                    value={bookTime && describeVisit(bookTime)}
                    placeholder={t('trade.asApply.placeholder')}
                    onPress={place ? open : chooseSender}
                  />
                </Section>
              </Sections>
              <BottomBar>
                <BarButton loading={isSending} onPress={submit}>
                  {t('trade.asApply.submit')}
                </BarButton>
              </BottomBar>
            </>
          )}
        </Answered>
      ) : (
        <NoAfterSale />
      )}
      {key > 0 && <TimeSheet key={key} {...sheet} hours={hours} chosen={bookTime} onChoose={setBookTime} />}
    </PageContainer>
  )
}

/**
 * Takes a missing address too, since each render needs the text as the key of the chosen time,
 * even when there is no place to load hours for.
 */
function hoursQueryOf(address: ReceiveAddress | null | undefined) {
  const {text, region} = readAddress(address ?? {id: 0})
  return {address: text, province: region.province, city: region.city, county: region.region, version: '1.1'}
}

/**
 * Without an address the title is a placeholder, so the row for the sender can still be pressed to
 * choose one.
 */
function factsOf(address: ReceiveAddress | null | undefined) {
  if (!address) return {title: t('trade.asApply.placeholder')}
  const {name, phone, text} = readAddress(address)
  return {title: name, phone, detail: text}
}
