export const PayChannel = {AliPay: '1', WechatPay: '2'} as const

export type Wallet = (typeof PayChannel)[keyof typeof PayChannel]

export const PayResultCode = {
  SUCCESS: '0',
  UNKNOWN_ERROR: '10000',
  APP_NOT_INSTALL: '10001',
  NOT_SUPPORT: '10002',
  NOT_INIT: '10003',
  USER_CANCEL: '10004',
  FAILED: '10005',
  CHANNEL_NOT_FOUND: '10006',
  ARGUMENT_ERROR: '10007',
  OAUTH_ERROR: '10008',
} as const

export interface WalletAnswer {
  /** One of `PayResultCode`. */
  code: string
  message?: string
}

export interface PayBridge {
  /** Whether this build can hand a payment over to the apps of Alipay and WeChat. */
  hasWallets: boolean
  /** Whether a link can open Alipay's app, if that is installed. This needs no native module. */
  hasAlipayLinks: boolean
  /** Undefined if this build can't tell. */
  checkSupport(wallet: Wallet): Promise<{isInstall?: boolean} | undefined>
  /**
   * Resolves when the person is back from the wallet. Only the backend knows for sure whether they have paid. It
   * rejects with a `WalletAnswer`.
   */
  pay(wallet: Wallet, order: unknown): Promise<void>
}
