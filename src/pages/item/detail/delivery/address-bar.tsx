/*
 * Shows the delivery address with the availability of the chosen SKU, and lets the buyer pick
 * another address. Pressing the bar opens a sheet with the buyer's addresses, and a choice there
 * goes to `reload`, which the item's context provides. The bar keeps only whether the sheet is
 * open; address and stock come from the context.
 */
import {useState} from 'react'
import {AddressSheet} from '@/components/address/address-sheet'
import {BarButton} from '@/components/common/bottom-bar'
import {Outdated} from '@/kit/outdated'
import {Text} from '@/kit/text'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {loginIntercept} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {Bar} from '../bar'
import {useItemDetail} from '../data/context'
import {addressOfBuyer} from '../data/start-address'
import {availabilityOf} from './rules'
import {styles} from './style'

const STATES = {
  inStock: 'trade.itemDetail.Available',
  outOfStock: 'trade.itemDetail.OutStock',
  notDelivered: 'item.actionBar.notDelivered',
} as const

export function AddressBar() {
  const {addressInfo, dynamicData, unanswered, reload} = useItemDetail()
  const {user} = useCommonData()
  const [isOpen, setOpen] = useState(false)
  const {displayAddress, addressId} = addressInfo
  const close = () => setOpen(false)

  const state = availabilityOf(dynamicData)
  return (
    <>
      <Bar
        label={t('trade.itemDetail.Send')}
        onPress={async () => {
          // The sheet opens for a signed-in user, or once the login has succeeded; otherwise the
          // press has no effect.
          if (user.id || (await loginIntercept())) setOpen(true)
        }}
      >
        <>
          <Text numberOfLines={1} style={styles.text}>
            {displayAddress || t('trade.itemDetail.unknownPlace')}
          </Text>
          <Outdated isOutdated={!!unanswered}>
            <Text style={[styles.state, state === 'inStock' && styles.inStock]}>{t(STATES[state])}</Text>
          </Outdated>
        </>
      </Bar>
      <AddressSheet
        visible={isOpen}
        selectedId={addressId}
        onChoose={(address) => {
          // Choosing the current address again needs no reload. While an earlier choice is
          // unanswered it does count, as the id comparison alone would drop it.
          if (unanswered || address.id !== addressId) void reload({address: addressOfBuyer(address)})
        }}
        onClose={close}
      >
        <BarButton
          onPress={() => {
            // `isOpen` belongs to this component, so without this the sheet would still be open
            // after the navigation.
            close()
            NavigationService.navigate('CreateAddress')
          }}
        >
          {t('trade.itemDetail.otherAddress')}
        </BarButton>
      </AddressSheet>
    </>
  )
}
