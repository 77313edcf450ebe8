import type {PropsWithChildren} from 'react'
import {getApiBasicAddressList} from '@/api/basic/address'
import type {ReceiveAddress} from '@/api/basic/address'
import {AddressInfoCard} from '@/components/address/address-info-card'
import {Answered} from '@/components/common/answered'
import {BarButton} from '@/components/common/bottom-bar'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {SheetButtons} from '@/components/common/bottom-sheet/buttons'
import {NoData} from '@/components/common/no-data'
import {Scroller} from '@/components/common/scroller'
import {FlowList} from '@/components/common/scroller/flow-list'
import type {ADDRESS_TYPE_OPTIONS} from '@/constants/address'
import {useAnswer} from '@/hooks/use-answer'
import {defaultFirst, readAddress} from '@/services/address'
import type {AddressAsker} from '@/services/checkout'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

/** The height of most cards, with the gap above them. */
const ROW_HEIGHT = 80

type Props = PropsWithChildren<{
  visible: boolean
  onClose: () => void
  selectedId?: number | string | undefined
  /** The sheet closes itself afterwards. */
  onChoose: (address: ReceiveAddress) => void
  addressType?: (typeof ADDRESS_TYPE_OPTIONS)[keyof typeof ADDRESS_TYPE_OPTIONS]
  /** The page that takes a newly created address as if it had been chosen. Without it, `onChoose` gets that address. */
  from?: AddressAsker
}>

/**
 * A sheet in which the buyer chooses one of their addresses. `children` replace the buttons "manage" and "new address".
 */
export function AddressSheet({visible, onClose, selectedId, onChoose, addressType, from, children}: Props) {
  const manage = () => {
    onClose()
    NavigationService.navigate('AddressManage')
  }
  const create = () => {
    onClose()
    // With `push`, a form that is open further below keeps what was typed for another order.
    NavigationService.push('CreateAddress', {
      ...(addressType && {addressType}),
      ...(from ? {from} : {onMade: onChoose}),
    })
  }
  const buttons = children ?? (
    <>
      <BarButton type="secondary" onPress={manage}>
        {t('trade.address.management')}
      </BarButton>
      <BarButton onPress={create}>{t('trade.address.newAddress')}</BarButton>
    </>
  )
  return (
    <BottomSheet
      visible={visible}
      title={t('trade.preorder.addressSelectModal.title')}
      useScrollView={false}
      bodyStyle={styles.body}
      footerProps={{renderFooter: () => <SheetButtons>{buttons}</SheetButtons>}}
      onClose={onClose}
    >
      <Choice
        selectedId={Number(selectedId)}
        onChoose={(address) => {
          onChoose(address)
          onClose()
        }}
      />
    </BottomSheet>
  )
}

/** This is a component of its own, so that it asks for the addresses each time the sheet opens. */
function Choice({selectedId, onChoose}: {selectedId: number; onChoose: Props['onChoose']}) {
  const addresses = useAnswer(getApiBasicAddressList)
  return (
    <Answered answer={addresses} empty={<NoData kind="addresses" />}>
      {(rows) => (
        <Scroller role="radiogroup" contentContainerStyle={styles.addresses}>
          <FlowList
            data={defaultFirst(rows)}
            rowHeight={ROW_HEIGHT}
            renderRow={(address) => {
              const {name, phone, text} = readAddress(address)
              return (
                <AddressInfoCard
                  receiver={name}
                  mobile={phone}
                  detail={text}
                  isDefault={address.isDefault}
                  selected={address.id === selectedId}
                  onSelect={() => onChoose(address)}
                />
              )
            }}
          />
        </Scroller>
      )}
    </Answered>
  )
}
