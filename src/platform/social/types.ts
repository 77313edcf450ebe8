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

/** The apps in which people have accounts of their own. */
export interface Social {
  /** Those on this phone whose accounts can be used here. A later build may name some that this app doesn't know. */
  getLoginChannels(): Promise<(SocialChannel | (string & {}))[]>
  /** Opens the app, which asks the person. It rejects if they refuse or close it. */
  login<Channel extends SocialChannel>(channel: Channel): Promise<Authorisations[Channel]>
}
