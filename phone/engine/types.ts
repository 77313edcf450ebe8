export type PhoneSystem = 'android' | 'ios'

/** What the installed packages offer the app natively. */
export interface NativeCode {
  modules: Record<string, Record<string, Answer>>
  expoModules: Record<string, ExpoModule>
  /** The switches with which React Native's own side is built. */
  flags: Record<string, boolean | number>
  /** The version of React Native. */
  reactNative: string
}

/** What a function answers when nobody plays it. */
export interface Answer {
  value?: unknown
  isPromise?: boolean
  /** What its first callback is given. */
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

/** What the engine is switched on with. It knows nothing else of the world outside. */
export interface Outside {
  system: PhoneSystem
  size: {width: number; height: number}
  language: string
  now: number
  native: NativeCode
  yoga: (typeof import('yoga-layout'))['default']
  /** What an earlier start has left in the storage. */
  stored: Record<string, string>
  /** Whether the app has the permissions that it asks for. Else it gets them when it does. */
  isAllowed: boolean
  /** The link that starts the app. */
  link?: string
  send: (request: SentRequest) => Promise<ReceivedAnswer>
  report: (fault: string) => void
  /** The app has asked for what can't be played. */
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

/** One state of a view. React never changes it once it is shown, but makes another. */
export interface ShadowNode {
  view: View
  props: Record<string, any>
  children: ShadowNode[]
}

/** What outlasts its states. */
export interface View {
  tag: number
  /** Such as "RCTText". */
  kind: string
  /** What React knows the view by. */
  handle: any
  /** None once it has gone. */
  shown?: ShadowNode
  parent?: View
  /** Within its parent. */
  box: Box
  scrolled: {x: number; y: number}
}

/** A view as it is found on the screen. */
export interface Seen {
  kind: string
  tag: number
  props: Record<string, any>
  opacity: number
  /** In the window. */
  box: Box
  /** The code that a press runs, if it takes any. */
  onPress?: string
  children: Seen[]
}
