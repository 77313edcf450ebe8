export interface Authorisations {
  qq: {accessToken: string; openId: string}
  wechat: {code: string}
  /** `auth_code` is missing unless `result_code` is "SUCCESS". */
  alipay: {result_code: string; auth_code?: string}
  sina: {accessToken: string}
  /** `accessToken` is the person's identity token, and `openId` their id at Apple. */
  apple: {code: string; accessToken: string; openId: string}
}

export type SocialChannel = keyof Authorisations

export interface ShareChannel {
  channel: string
  /** Other places within the same app, such as "wechat_circle". */
  subChannel?: string[]
}

export interface ShareContent {
  channel: string
  /** Weibo shares a link without this field. */
  shareType?: 'image' | 'miniProgram' | 'webpage'
  image: string
  title?: string | undefined
  content?: string | undefined
  url: string
  shrinkImage?: string
  // These three are for a card that opens the mini program, as in `MiniProgramPage`.
  userName?: string
  path?: string
  miniprogramType?: number
}

export interface MiniProgramPage {
  /** The id of the mini program's account at WeChat. */
  userName: string
  /** With its query. */
  path: string
  /** 0 is the public release. */
  miniprogramType: number
  miniProgramAppId?: string
}

export interface Social {
  /** A later build may name apps that this version doesn't know. */
  getLoginChannels(): Promise<(SocialChannel | (string & {}))[]>
  /** Rejects if the person refuses or closes the other app. */
  login<Channel extends SocialChannel>(channel: Channel): Promise<Authorisations[Channel]>
  getShareChannels(): Promise<ShareChannel[]>
  /**
   * Rejects with the reason "unavailable" if the other app isn't installed, and with "cancelled" if the person comes back
   * and it reports nothing. They may have shared the content all the same.
   */
  share(content: ShareContent): Promise<{success?: boolean}>
  /** Doesn't wait for the person to come back. */
  visitMiniProgram(page: MiniProgramPage): Promise<void>
}
