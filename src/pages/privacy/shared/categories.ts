import type {MessageId} from '@/locales/zh-cn'

interface Kind {
  name: MessageId
  /** The occasion on which the data are collected or used. */
  scene: MessageId
  aim: MessageId
}

const ofProfile = {scene: 'privacy.kind.profile.scene', aim: 'privacy.kind.profile.aim'} as const

/** Personal data that the app keeps or uses on the phone. Uses are counted under these keys. */
export const categories = {
  avatar: {name: 'privacy.kind.avatar', ...ofProfile},
  nickname: {name: 'privacy.kind.nickname', ...ofProfile},
  birthday: {name: 'privacy.kind.birthday', ...ofProfile},
  gender: {name: 'privacy.kind.gender', ...ofProfile},
  mobile: {name: 'privacy.kind.mobile', ...ofProfile},
  useImage: {name: 'privacy.kind.images', scene: 'privacy.kind.images.scene', aim: 'privacy.kind.images.aim'},
  usePosition: {name: 'privacy.kind.position', scene: 'privacy.kind.position.scene', aim: 'privacy.kind.position.aim'},
  phoneState: {name: 'privacy.kind.phone', scene: 'privacy.kind.phone.scene', aim: 'privacy.kind.phone.aim'},
} satisfies Record<string, Kind>

export type Category = keyof typeof categories
