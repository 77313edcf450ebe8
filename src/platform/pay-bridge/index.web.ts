/*
 * Hands a payment to the wallet among the other apps and waits for its outcome. Success resolves
 * `pay`, and any other code rejects. Without other apps nothing is opened, and the payment rejects
 * with `APP_NOT_INSTALL`.
 */
import {hasOtherApps, openOtherApp} from '../other-apps'
import {say} from '../page-language/index.web'
import {PayResultCode} from './types'
import type {PayBridge, WalletAnswer} from './types'

const {APP_NOT_INSTALL, SUCCESS} = PayResultCode

export const payBridge: PayBridge = {
  hasWallets: hasOtherApps(),
  hasAlipayLinks: hasOtherApps(),
  checkSupport: async () => ({isInstall: hasOtherApps()}),
  async pay(wallet, order) {
    const missing: WalletAnswer = {code: APP_NOT_INSTALL, message: say('standIn.noWallet')}
    const answer = hasOtherApps()
      ? await (
          await openOtherApp<WalletAnswer>('wallet', {wallet, order})
        ).outcome
      : missing
    // The answer's `code` is copied onto a real Error, so callers get a stack and can still read
    // it as a `WalletAnswer`.
    if (answer.code !== SUCCESS) throw Object.assign(new Error(answer.message), answer)
  },
}
