/** Wallets, as the phone's payment module knows them. */
export const PayChannel = {AliPay: '1', WechatPay: '2'} as const

export type Wallet = (typeof PayChannel)[keyof typeof PayChannel]

/** What the payment module says of a payment. */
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
  /** A `PayResultCode`. */
  code: string
  /** Fit for the person to read. */
  message?: string
}

/** The apps that people pay with. */
export interface PayBridge {
  /** Nothing, if this build can't tell. */
  checkSupport(wallet: Wallet): Promise<{isInstall?: boolean} | undefined>
  /**
   * Hands the backend's order to the wallet, and ends when the person is back. Whether they have paid, only the backend
   * knows for sure. It rejects with a `WalletAnswer`.
   */
  pay(wallet: Wallet, order: unknown): Promise<void>
}
