import type {MiniProgramHost} from './types'

export * from './types'

/** Null, because a phone runs the app by itself, without WeChat around it. */
export const miniProgramHost: MiniProgramHost | null = null
