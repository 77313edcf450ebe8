import {PlatformError} from '../error'
import {unlessLeft} from '../links/unless-left'
import {getNativeModule} from '../native-module'
import type {PayBridge, Wallet} from './types'

const native = getNativeModule<{
  checkSupport: PayBridge['checkSupport']
  Pay(wallet: Wallet, order: unknown): Promise<unknown>
}>('PayBridgeModule')

export const payBridge: PayBridge = {
  hasWallets: !!native,
  hasAlipayLinks: true,
  checkSupport: async (wallet) => (native ? native.checkSupport?.(wallet) : {isInstall: false}),
  async pay(wallet, order) {
    if (!native?.Pay) return
    try {
      await unlessLeft(native.Pay(wallet, order))
    } catch (error) {
      // A PlatformError means that the wallet has reported nothing. Then the backend knows whether the person has paid.
      if (!(error instanceof PlatformError)) throw error
    }
  },
}
