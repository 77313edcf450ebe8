import {useState} from 'react'
import {forSamePerson} from '@/api/changes'
import {postApiPlayJoinMemberCardGift} from '@/api/coupon'
import type {ShopRecord} from '@/api/item/shop'
import {getOldCards, getSexAndBirthday} from '@/api/member/card'
import type {OldCard} from '@/api/member/card'
import type {RouteName} from '@/constants/routes'
import {useSendOnce} from '@/hooks/use-send-once'
import {useSheet} from '@/hooks/use-sheet'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {receiveCard} from '@/services/member-card'
import {NavigationService} from '@/services/navigation'
import {getShoppingMode} from '@/services/shopping-mode'
import {successModal} from '@/utils/dialogs'

export interface Opening {
  store?: ShopRecord | undefined
  /** The gift that the user gets for the card. `from` tells the checkout which page the user comes from. */
  gift?:
    | {
        campaignId: number
        merchantId: number | string | undefined
        from: 'MemberChooseRegisterStore' | 'MemberChooseRegisterShop'
      }
    | undefined
  /** The route to which the member centre's back arrow leads afterwards. */
  getBack?: RouteName | undefined
}

const TOAST_SECONDS = 3

/** Opens a card at the chosen store. Before that, it asks for a missing birthday and offers the user's old cards. */
export function useOpening({store, gift, getBack}: Opening, inviteCode: string) {
  const [run, isBusy, isStillShown] = useSendOnce((step: () => unknown) => step())
  const [openedAt, setOpenedAt] = useState<ShopRecord>()
  const [hasJoined, setJoined] = useState(false)
  /** The store of the same merchant where the user has just got a card. They can't open a second one. */
  const opened = store && openedAt?.merchantId === store.merchantId ? openedAt : undefined
  const [profile, setProfile] = useState<Awaited<ReturnType<typeof getSexAndBirthday>>>(null)
  const profileSheet = useSheet()
  const [offered, setOffered] = useState<{store: ShopRecord; oldCards: OldCard[]}>()
  const oldCardsSheet = useSheet()

  async function begin() {
    if (!store) return Toast.fail(t('member.openCard.chooseStore'))
    if (opened && gift) return joinGift(gift, opened.id)
    const known = await forSamePerson(getSexAndBirthday())
    if (known?.alertFlag) {
      setProfile(known)
      return profileSheet.open()
    }
    const found = await forSamePerson(getOldCards({merchantId: store.merchantId ?? ''}))
    if (!found?.length) return openAt(store)
    setOffered({store, oldCards: found})
    oldCardsSheet.open()
  }

  async function openAt(shop: ShopRecord, old?: OldCard) {
    const {id: shopId, name: sellerName = '', merchantId = ''} = shop
    await receiveCard({
      merchantId,
      sellerName,
      shopId,
      ...(inviteCode && {recommendNo: inviteCode}),
      ...(old && {cardNo: old.cardNo, posCode: old.storeCode}),
    })
    setOpenedAt(shop)
    setJoined(false)
    oldCardsSheet.onClose()
    if (gift) return joinGift(gift, shopId)

    Toast.success(t('member.openCard.success'), TOAST_SECONDS)
    const {customerId} = await getShoppingMode()
    if (!(await isStillShown(TOAST_SECONDS * 1000))) return
    if (customerId) NavigationService.replace('CustomerMarket')
    else NavigationService.replace('MemberCenter', {selectedMerchant: merchantId, getBack})
    NavigationService.closeBelow('MemberChooseRegisterStore', 'ChangeMainCard', 'MemberCenter')
  }

  async function joinGift({from, ...campaign}: NonNullable<Opening['gift']>, shopId: number) {
    const result = await postApiPlayJoinMemberCardGift({...campaign, shopId})
    setJoined(true)
    if (!(await isStillShown())) return
    const goOn = () => NavigationService.handBack('PreOrder', {from})
    successModal(result?.cardResult, result?.couponResult, goOn, {okText: t('common.modal.confirmBtn')})
  }

  return {
    confirm: () => run(begin),
    // The old cards belong to the store for which they were loaded. The user may have chosen another one since.
    bind: (old: OldCard) => run(() => offered && openAt(offered.store, old)),
    isBusy,
    /** Until the user has joined the gift too, the button stays, and then only joins. */
    isOpened: !!opened && (!gift || hasJoined),
    profile,
    profileSheet,
    offered,
    oldCardsSheet,
  }
}
