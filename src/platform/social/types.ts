/** What each app hands over if the person allows the shop to use their account. */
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
  /** Other places to share to within the same app, such as "wechat_circle". */
  subChannel?: string[]
}

/** What is shared: a picture, or a card that opens a web page or the shop's mini program. */
export interface ShareContent {
  channel: string
  /** Weibo shares a link without this field. */
  shareType?: 'image' | 'miniProgram' | 'webpage'
  image: string
  title?: string | undefined
  content?: string | undefined
  url: string
  /** The address of the thumbnail. */
  shrinkImage?: string
  // These three are for a card that opens the mini program, as in `MiniProgramPage`.
  userName?: string
  path?: string
  miniprogramType?: number
}

/** A page of the shop's mini program in WeChat. */
export interface MiniProgramPage {
  /** WeChat's name for the mini program's account. */
  userName: string
  /** The page's path, with its query. */
  path: string
  /** The release of the mini program. 0 is the public one. */
  miniprogramType: number
  /** The id that WeChat has given this app. */
  miniProgramAppId?: string
}

export interface Social {
  /** A later build may name apps that this version doesn't know. */
  getLoginChannels(): Promise<(SocialChannel | (string & {}))[]>
  /** Opens the other app, which asks the person. It rejects if they refuse or close that app. */
  login<Channel extends SocialChannel>(channel: Channel): Promise<Authorisations[Channel]>
  getShareChannels(): Promise<ShareChannel[]>
  /** Opens the other app with the content. If that app isn't installed, it rejects with the reason "unavailable". */
  share(content: ShareContent): Promise<{success?: boolean}>
  /** Opens WeChat with this page, and doesn't wait for the person to come back. */
  openMiniProgram(page: MiniProgramPage): Promise<void>
}
