/*
 * Lets a buyer send an existing order to another address. The buyer picks or creates one in a
 * sheet, and confirming looks up its newest version, posts it and judges the answer before success
 * is reported. Since saving an address may take longer than the buyer stays in the sheet, sheets
 * are numbered by `key`, and `oldestKey` decides whose choices still count.
 */
import {useRef} from 'react'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import type {ReceiveAddress} from '@/api/basic/address'
import {postApiTradeOrderModifyAddress} from '@/api/trade/order'
import {AddressSheet} from '@/components/address/address-sheet'
import {useChosenAddress} from '@/components/address/use-chosen-address'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {PageContainer} from '@/components/common/page-container'
import {Place} from '@/components/common/place'
import {Section, Sections} from '@/components/common/section'
import {GoodsSection} from '@/components/order/goods-section'
import {orderNameOf} from '@/components/order/order-name'
import {ADDRESS_TYPE_OPTIONS} from '@/constants/address'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendOnce} from '@/hooks/use-send-once'
import {useSheet} from '@/hooks/use-sheet'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {DeliveryAddress} from '@/pages/order/shared/sections/delivery-address'
import {useOrder} from '@/pages/order/shared/use-order'
import {readAddress} from '@/services/address'
import {refuse} from '@/services/failures'
import {t} from '@/services/intl'
import {openOrders} from '@/services/shopping-mode'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    OrderModifyAddress: {orderId: number}
  }
}

/**
 * The message of success can be read for this long before the list of orders opens.
 */
const READING_MS = 3000

/** An order stores its address as a single text. */
const forOrder = (address: ReceiveAddress) => ({...address, detailAddress: readAddress(address).text})

/** Besides a record that confirms the change, only these answers mean that the order has the new address. */
const DONE = [undefined, null, '', true, {}]

/** Any other successful answer refuses the change. The reason is its text, its `message` or its `msg`. */
function endIfRefused(answer: unknown) {
  // `Object` makes an empty object of null and undefined and wraps plain values, so this line
  // works for whatever the backend answers.
  const {success, operationFlag, message, msg} = Object(answer)
  const flags = [success, operationFlag]
  // One true flag is enough unless the other is false: `{operationFlag: true, success: null}`
  // confirms, `{success: true, operationFlag: false}` doesn't.
  const isConfirmed = flags.includes(true) && !flags.includes(false)
  // `isEqual` compares contents, so an empty object from the backend matches `{}`, while `{code:
  // 1}` doesn't.
  if (isConfirmed || DONE.some((done) => isEqual(answer, done))) return
  const reason = [answer, message, msg].find((text) => text && typeof text === 'string')
  // The caller goes on to the message of success, so it relies on `refuse` not returning.
  refuse(reason ?? t('trade.order.modifyReceiverInfo.refused'))
}

export default function ModifyAddress() {
  const {orderId} = useRouteParams<'OrderModifyAddress'>({orderId: 'number'})
  const order = useOrder(orderId)
  const {address, choose, findNewest} = useChosenAddress()
  // `key` is 0 until the sheet is first opened, and no sheet is mounted before that.
  const {key, open, ...sheet} = useSheet()
  /**
   * The oldest sheet that still counts. A new address may be saved late, and must not replace one that the buyer has
   * chosen or confirmed since.
   */
  const oldestKey = useRef(0)

  const [save, isBusy, isStillShown] = useSendOnce(async (tradeOrderId: number) => {
    if (!address) return Toast.info(t('trade.order.modifyReceiverInfo.Tips'))
    // Must come before the first `await`. With `key` 1 the limit becomes 2, so an address saved
    // late from sheet 1 is ignored, while a sheet opened afterwards counts again.
    oldestKey.current = key + 1
    // The address is looked up again right before it is sent, so that a later correction goes
    // along. If the lookup or the request throws, no success is reported.
    endIfRefused(await postApiTradeOrderModifyAddress({tradeOrderId, address: forOrder(await findNewest())}))
    Toast.info(t('trade.order.modifyReceiverInfo.modifySuccess'))
    if (await isStillShown(READING_MS)) openOrders()
  })

  return (
    <PageContainer title={t('trade.order.modifyReceiverInfo')}>
      <Answered answer={order}>
        {(shown) => (
          <>
            <Sections>
              <GoodsSection name={orderNameOf(shown)} />
              <DeliveryAddress address={shown.receiveAddress} isFormer />
              <Text role="heading" style={styles.heading}>
                {t('trade.order.modifyReceiverInfo.newAddress')}
              </Text>
              {address ? (
                <DeliveryAddress address={forOrder(address)} onPress={open} />
              ) : (
                <Section>
                  <Place icon="address" title={t('trade.order.modifyReceiverInfo.choose')} onPress={open} />
                </Section>
              )}
            </Sections>
            <BottomBar>
              <BarButton loading={isBusy} onPress={() => save(shown.id)}>
                {t('trade.order.modifyReceiverInfo.confirmModification')}
              </BarButton>
            </BottomBar>
          </>
        )}
      </Answered>
      {key > 0 && (
        <AddressSheet
          {...sheet}
          selectedId={address?.id}
          addressType={Object.values(ADDRESS_TYPE_OPTIONS).find((type) => type === address?.type)}
          onChoose={(chosen) => {
            // If sheet 2 delivers first, the limit rises to 2 and a late address from sheet 1 is
            // dropped. Equal numbers pass, so a second choice in the same sheet replaces the
            // first.
            if (key < oldestKey.current) return
            oldestKey.current = key
            choose(chosen)
          }}
        />
      )}
    </PageContainer>
  )
}
