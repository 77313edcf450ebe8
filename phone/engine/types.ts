export type PhoneSystem = 'android' | 'ios'

export interface NativeCode {
  modules: Record<string, Record<string, Answer>>
  expoModules: Record<string, ExpoModule>
  /** React Native's feature flags. */
  flags: Record<string, boolean | number>
  reactNative: string
}

/** The answer of a native function that isn't written in `engine`. */
export interface Answer {
  value?: unknown
  isPromise?: boolean
  /** The arguments that the function passes to its first callback. */
  callback?: unknown[]
}

export interface Members {
  functions: string[]
  asyncFunctions: string[]
  properties: string[]
}

export interface ExpoModule extends Members {
  classes: Record<string, Members>
  views: Record<string, {props: string[]; events: string[]; functions: string[]}>
}

export interface Outside {
  system: PhoneSystem
  size: {width: number; height: number}
  language: string
  now: number
  native: NativeCode
  yoga: (typeof import('yoga-layout'))['default']
  stored: Record<string, string>
  /** Whether the app has all permissions already. Otherwise it gets each one when it asks. */
  isAllowed: boolean
  /** Whether the status bar shows from the start. An iPhone may show it later if the app starts unseen. */
  hasStatusBar: boolean
  link?: string
  send: (request: SentRequest) => Promise<ReceivedAnswer>
  report: (fault: string) => void
  /** Called when the app needs something that this phone can't do. */
  giveUp: () => void
  encode: (text: string) => Uint8Array
}

export interface SentRequest {
  url: string
  method: string
  headers: [string, string][]
  body: Uint8Array | null
}

export interface ReceivedAnswer {
  status: number
  headers: [string, string][]
  text: string
}

export interface Box {
  x: number
  y: number
  width: number
  height: number
}

/** One state of a view. React never changes a state that is on the screen, but creates a new one. */
export interface ShadowNode {
  view: View
  props: Record<string, any>
  children: ShadowNode[]
}

/** The part of a view that stays the same from state to state. */
export interface View {
  tag: number
  /** The native component, such as "RCTText". */
  kind: string
  handle: any
  /** Undefined once the view is gone. */
  shown?: ShadowNode
  parent?: View
  /** The place within the parent. */
  box: Box
  scrolled: {x: number; y: number}
}

export interface Seen {
  kind: string
  tag: number
  props: Record<string, any>
  /** The language of a text that isn't in the app's language. Android's own text has no such property. */
  lang?: string
  opacity: number
  /** The place within the window. */
  box: Box
  /** The source code that a press runs. Undefined if the view takes no presses. */
  onPress?: string
  children: Seen[]
}
