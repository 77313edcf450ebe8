/*
 * Shows the address book either for managing or for choosing, under two routes that share this
 * page. The route and `selectedId` decide whether choosing is possible, and `isEditing` decides
 * what the cards offer at the moment. A change goes to the backend first and then reloads the
 * list, so the rows come from the backend's answer and aren't altered here. A chosen address is
 * stored for the page named by `from` before this page closes. A new address isn't chosen by
 * itself, because the form is opened without `from` or `onMade`.
 */
import {useRoute} from '@react-navigation/native'
import {useState} from 'react'
import {deleteApiBasicAddressDeleteById, getApiBasicAddressList} from '@/api/basic/address'
import type {ReceiveAddress} from '@/api/basic/address'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {HeaderButton} from '@/components/common/header/header-button'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Scroller} from '@/components/common/scroller'
import {FlowList} from '@/components/common/scroller/flow-list'
import {ADDRESS_TYPE_OPTIONS} from '@/constants/address'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {byId, useSendLast, useSendOnce} from '@/hooks/use-send-once'
import {Loading} from '@/kit/loading'
import {useBackKey} from '@/kit/overlay/use-back-key'
import {defaultFirst, updateDefaultAddress} from '@/services/address'
import {setChosenAddress} from '@/services/checkout'
import type {AddressAsker} from '@/services/checkout'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {createStyle} from '@/utils/style'
import {AddressCard} from './address-card'

/** The height of most cards, with the gap above them. */
const ROW_HEIGHT = 125

/**
 * Without `from`, a chosen address goes to the checkout.
 */
interface Params {
  selectedId?: number
  from?: AddressAsker
}

declare module '@/services/navigation/types' {
  interface RouteParams {
    AddressManage: Params
    SelectAddress: Params
  }
}

const styles = createStyle({addresses: {paddingBottom: '$pageMargin'}})

/** The buyer's address book. The checkout and other pages open it to have an address chosen. */
export default function AddressList() {
  const {selectedId, from = 'PreOrder'} = useRouteParams<'AddressManage' | 'SelectAddress'>({selectedId: 'number'})
  const beginsWithChoice = useRoute().name === 'SelectAddress'
  // `AddressManage` with a `selectedId` can be used for choosing too, but it begins in editing
  // mode: the buyer has to end the editing before a press chooses an address.
  const isForChoice = beginsWithChoice || selectedId !== undefined
  const [isEditing, setEditing] = useState(!beginsWithChoice)
  // While a list for choosing is being edited, the back key returns to the choice. In plain
  // management there is no choice to return to, so the key keeps its usual effect.
  useBackKey(() => setEditing(false), isForChoice && isEditing)
  const addresses = useAnswer(getApiBasicAddressList)

  // The reload is part of the change, so the loading sign stays until the new rows are there. If
  // `send` fails, the reload is skipped.
  const [change, isChanging] = useSendOnce(async (send: () => Promise<unknown>) => {
    await send()
    await addresses.refetch()
  })
  const [choose, , isStillShown] = useSendLast(byId, async (address: ReceiveAddress) => {
    await setChosenAddress(address, from)
    // Storing the choice may take a while. If the buyer has left by then, going back would close
    // some other page.
    if (await isStillShown()) NavigationService.goBack()
  })

  return (
    <PageContainer
      title={t(isForChoice ? 'trade.address.chooseShippingAddress' : 'trade.address.addressManage')}
      rightContent={
        isForChoice && (
          <HeaderButton
            label={t(isEditing ? 'common.action.complete' : 'trade.address.management')}
            onPress={() => setEditing(!isEditing)}
          />
        )
      }
    >
      <Answered answer={addresses} empty={<NoData kind="addresses" />}>
        {(rows) => (
          <Scroller contentContainerStyle={styles.addresses}>
            <FlowList
              data={defaultFirst(rows)}
              rowHeight={ROW_HEIGHT}
              renderRow={(address) => (
                <AddressCard
                  address={address}
                  isCurrent={isForChoice && address.id === selectedId}
                  onChoose={isEditing ? undefined : () => choose(address)}
                  onMakeDefault={() => change(() => updateDefaultAddress(address.id))}
                  onRemove={() => change(() => deleteApiBasicAddressDeleteById({id: address.id}))}
                />
              )}
            />
          </Scroller>
        )}
      </Answered>
      <BottomBar>
        <BarButton onPress={() => NavigationService.navigate('CreateAddress', {addressType: ADDRESS_TYPE_OPTIONS.O2O})}>
          {t('trade.address.newAddress')}
        </BarButton>
      </BottomBar>
      <Loading toast visible={isChanging} />
    </PageContainer>
  )
}
