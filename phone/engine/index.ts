// Runs in the engine before the app does, and replaces the native side of a phone.
import {Animations} from './animations'
import {Clock, installClock} from './clock'
import {createExpo} from './expo'
import {insetsOf, playModules} from './react-native'
import type {Outside, View} from './types'
import {Views} from './views'

/** Node has these features, but the engine of real phones lacks them. */
const MISSING = [
  'Array.prototype.toSorted',
  'Atomics',
  'Intl.DisplayNames',
  'Intl.DurationFormat',
  'Intl.ListFormat',
  'Intl.Locale',
  'Intl.PluralRules',
  'Intl.RelativeTimeFormat',
  'Intl.Segmenter',
  'Intl.supportedValuesOf',
  'SharedArrayBuffer',
  'WebAssembly',
]

const KEYBOARD_HEIGHT = 336

/** The page has a size, but no content. */
function runInPage(html: string, postMessage: (data: string) => void) {
  // Takes the content of the first script only; the lazy match ends at the first closing tag. A
  // page without a script runs an empty one.
  const [, script = ''] = /<script[^>]*>([^]*?)<\/script>/.exec(html) ?? []
  const page = {
    window: {ReactNativeWebView: {postMessage}},
    document: {
      documentElement: {offsetWidth: 300, offsetHeight: 300},
      querySelectorAll: () => [],
      addEventListener() {},
    },
    // The page counts as loaded already, so a listener for "load" is called at once. Other
    // listeners are dropped.
    addEventListener: (event: string, begin: () => void) => event === 'load' && begin(),
    ResizeObserver: class {
      observe() {}
    },
  }
  // The keys of `page` become the function's parameters, so within the script they hide globals of
  // the same name.
  new Function(...Object.keys(page), script)(...Object.values(page))
}

export type Engine = ReturnType<typeof switchOn>

/**
 * Sets up the globals that React Native and Expo look for, then returns the controls for using the
 * phone. It must run before the app's code is loaded, since modules read these globals while they
 * load.
 */
export function switchOn(outside: Outside) {
  const {system, size, report} = outside
  const engine: any = globalThis
  engine.global = engine
  for (const name of MISSING) {
    const path = name.split('.')
    // For "Array.prototype.toSorted" this walks to `Array.prototype` and the last part is deleted
    // there. A name without a dot belongs to the global object. If a part of the way is missing,
    // there is nothing to delete.
    const owner = path.slice(0, -1).reduce((found, part) => found?.[part], engine)
    if (owner) delete owner[path.at(-1)!]
  }
  // With this answer React Native keeps the engine's own promises and doesn't install its
  // polyfill.
  engine.HermesInternal = {hasPromise: () => true}

  // An error is shown with its stack, other objects as JSON.
  const textOf = (value: any) => String(value?.stack ?? (typeof value === 'object' ? JSON.stringify(value) : value))
  const ignore = () => {}
  // Only `console.error` is reported. Any other function of the console does nothing, even one
  // that isn't known here.
  engine.console = new Proxy(
    {error: (...parts: unknown[]) => report(`an error in the console: ${parts.map(textOf).join(' ')}`)},
    {get: (own, name) => Reflect.get(own, name) ?? ignore},
  )

  const clock = new Clock(outside.now, (error) => {
    // React Native installs `ErrorUtils` while it loads. An error before that would have no
    // handler, so it is reported directly.
    if (engine.ErrorUtils) engine.ErrorUtils.reportFatalError(error)
    else report(`an uncaught error: ${textOf(error)}`)
  })
  installClock(engine, clock)

  const animations = new Animations(clock)
  // Does nothing until a safe area provider appears, whose handler then takes its place.
  let showStatusBar = (_isShown: boolean) => {}
  // Sends the events that a phone's own views send once they are on the screen, as parts of the
  // app wait for them before they go on.
  const views = new Views(clock, animations, outside, ({kind, shown}, tell) => {
    // The view may have been removed again in the meantime.
    if (!shown) return
    if (kind === 'RNCSafeAreaProvider') {
      showStatusBar = (isShown) => {
        // Without a status bar the top inset is 0, and the other insets stay.
        const insets = {...insetsOf(system), ...(!isShown && {top: 0})}
        tell('topInsetsChange', {insets, frame: {x: 0, y: 0, ...size}})
      }
      showStatusBar(outside.hasStatusBar)
    } else if (kind === 'RNSScreen') {
      tell('topWillAppear')
      tell('topAppear')
    } else if (/Image/.test(kind)) {
      // A source can be one object or a list of them. `flat` makes both a list, and its first
      // picture counts.
      const url = [shown.props.source].flat()[0]?.uri
      tell('topLoad', {source: {width: 300, height: 300, url}, cacheType: 'none'})
    } else if (kind === 'RCTModalHostView') tell('topShow')
    else if (kind === 'RNMapsMapView') tell('topMapReady')
    else if (kind === 'RNCWebView') {
      const event = {url: shown.props.newSource?.uri ?? 'about:blank', title: '', canGoBack: false, canGoForward: false}
      tell('topLoadingStart', {...event, loading: true})
      tell('topLoadingFinish', {...event, loading: false})
      const {html} = shown.props.newSource ?? {}
      // The script runs after the loading events, so its messages come from a page that has
      // finished loading.
      if (html) runInPage(html, (data) => tell('topMessage', {...event, data}))
    }
  })

  // React Native registers functions that create its modules. They are called only when an event
  // is sent, which `emit` puts off with the clock, so the emitter has to be registered by then.
  const callable: Record<string, () => any> = {}
  const emit = (event: string, payload: object) =>
    clock.later(() => callable.RCTDeviceEventEmitter!().emit(event, payload))

  const modules: Record<string, Record<string, any>> = playModules(outside, clock, emit)
  // The functions are copied into the existing objects, so both names share the state of the one
  // `Animations`.
  for (const name of ['NativeAnimatedModule', 'NativeAnimatedTurboModule'])
    Object.assign(modules[name]!, animations.module)
  Object.assign(modules.NativeDOMCxx!, views.dom)
  Object.assign(engine, {
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, create: () => unknown) => void (callable[name] = create),
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => [],
    __nativeComponentRegistry__hasComponent: () => true,
    // Null tells React Native that the phone has no such module.
    __turboModuleProxy: (name: string) => modules[name] ?? null,
    nativeModuleProxy: modules,
    nativeFabricUIManager: views.uiManager,
    expo: createExpo(outside, clock),
  })

  // Large pictures need Reanimated's native side, which is missing here.
  Object.defineProperty(engine, '__workletsModuleProxy', {get: outside.giveUp})

  return {
    clock,
    insets: insetsOf(system),
    // The app must have been loaded and have registered itself as "main" before this.
    start: () => engine.RN$AppRegistry.runApplication('main', {rootTag: 1, initialProps: {}, fabric: true}),
    end: views.end,
    // A function, because the count grows. A plain property would keep the number from the start.
    countCommits: () => views.commits,
    look: views.look,
    press: (tag: number) => views.press(views.find(tag)!),
    // Changes the text without raising the keyboard, which `enter` does.
    write(tag: number, text: string) {
      const field: View = views.find(tag)!
      views.tell(field, 'topFocus')
      views.tell(field, 'topChange', {text, eventCount: 1})
    },
    /** The field gets the focus, and the keyboard rises. */
    enter(tag: number) {
      views.tell(views.find(tag)!, 'topFocus')
      const endCoordinates = {
        screenX: 0,
        screenY: size.height - KEYBOARD_HEIGHT,
        width: size.width,
        height: KEYBOARD_HEIGHT,
      }
      // Only iOS announces the keyboard before it has risen. On a screen 800 points high, both
      // events give 800 - 336 = 464 as its upper edge.
      if (system === 'ios') emit('keyboardWillShow', {endCoordinates})
      emit('keyboardDidShow', {endCoordinates})
    },
    // The variable gets another function when a provider appears. Handing out the variable itself
    // would keep the first, empty one.
    showStatusBar: (isShown: boolean) => showStatusBar(isShown),
    goBack: () => emit('hardwareBackPress', {}),
    openLink: (url: string) => emit('url', {url}),
  }
}
