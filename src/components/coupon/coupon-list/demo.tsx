/*
 * Shows the coupon sheet behind a button, once as for goods and once as in a shop. Only the first
 * has the button that receives all coupons.
 */
import {useState} from 'react'
import type {MemberCoupon} from '@/api/coupon'
import {getOffers, receiveAllOffers} from '@/components/coupon/offers'
import {useAnswer} from '@/hooks/use-answer'
import type {Demos} from '@/kit/demo'
import {Button} from '@/kit/button'
import {CouponList} from '.'

/**
 * A constant, because `[]` written in the props would be a new array on each render, and the list
 * needs a stable one.
 */
const NONE: MemberCoupon[] = []

/**
 * After all coupons are received the offers load again. If receiving them fails, the sheet closes
 * instead.
 */
function Sheet({isInShop = false}) {
  const [isOpen, setOpen] = useState(false)
  const {data, refetch} = useAnswer(getOffers, {})
  const close = () => setOpen(false)
  return (
    <>
      <Button onPress={() => setOpen(true)}>打开</Button>
      <CouponList
        visible={isOpen}
        coupons={data ?? NONE}
        isInShop={isInShop}
        onReceiveAll={isInShop ? undefined : () => receiveAllOffers(data ?? NONE).then(refetch, close)}
        onHide={close}
        onRefresh={refetch}
      />
    </>
  )
}

export default {商品: () => <Sheet />, 店铺: () => <Sheet isInShop />} satisfies Demos
