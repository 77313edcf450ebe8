/** What each app hands over when the person lets the shop use their account there. */
export interface Authorisations {
  qq: {accessToken: string; openId: string}
  wechat: {code: string}
  /** Other results than "SUCCESS" come without a code. */
  alipay: {result_code: string; auth_code?: string}
  sina: {accessToken: string}
  /** Of the person: a code, their identity token, and who they are. */
  apple: {code: string; accessToken: string; openId: string}
}

export type SocialChannel = keyof Authorisations

/** An app to which something can be shared. */
export interface ShareChannel {
  channel: string
  /** Others that are reached through the same app. */
  subChannel?: string[]
}

/** What another app is handed: a picture, or a card that opens a web page or the shop's mini program. */
export interface ShareContent {
  channel: string
  /** Weibo takes a link without it. */
  shareType?: 'image' | 'miniProgram' | 'webpage'
  image: string
  title?: string | undefined
  content?: string | undefined
  url: string
  /** The thumbnail of a picture, or of a web page's. */
  shrinkImage?: string
  // Of a card: the mini program, its page, and which of its releases, where 0 is the public one.
  userName?: string
  path?: string
  miniprogramType?: number
}

/** A page of the shop's mini program in WeChat. */
export interface MiniProgramPage {
  /** The mini program, as WeChat calls its account. */
  userName: string
  /** With its query. */
  path: string
  /** Which of its releases: 0 is the public one. */
  miniprogramType: number
  /** The app's own id at WeChat. */
  miniProgramAppId?: string
}

/** The apps in which people have accounts of their own, and friends. */
export interface Social {
  /** Those on this phone whose accounts can be used here. A later build may name some that this app doesn't know. */
  getLoginChannels(): Promise<(SocialChannel | (string & {}))[]>
  /** Opens the app, which asks the person. It rejects if they refuse or close it. */
  login<Channel extends SocialChannel>(channel: Channel): Promise<Authorisations[Channel]>
  /** Those on this phone that take something to share. */
  getShareChannels(): Promise<ShareChannel[]>
  /** Opens the app with it. Where the app is missing after all, it rejects with the reason "unavailable". */
  share(content: ShareContent): Promise<{success?: boolean}>
  /** Sends the person there, and doesn't wait for them to come back. */
  openMiniProgram(page: MiniProgramPage): Promise<void>
}
