import type {MiniProgramHost} from './types'

export * from './types'

/** None: a phone runs the app by itself. */
export const miniProgramHost: MiniProgramHost | null = null
