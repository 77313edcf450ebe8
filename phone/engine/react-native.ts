// The native modules of React Native and its libraries. Functions that aren't written here return an empty value of
// their type.
import type {Clock} from './clock'
import type {Answer, Outside, PhoneSystem} from './types'

/**
 * The top inset also serves as the status bar's HEIGHT in `playModules`, so changing it here moves
 * both.
 */
export const insetsOf = (system: PhoneSystem) =>
  system === 'ios' ? {top: 47, right: 0, bottom: 34, left: 0} : {top: 24, right: 0, bottom: 16, left: 0}

/** The GPS position of the sandbox's home town. On Chinese maps it is at 31.195861, 121.479216. */
export const positionAt = (timestamp: number) => ({
  coords: {latitude: 31.197822, longitude: 121.474699, accuracy: 20, altitude: 4, heading: 0, speed: 0},
  timestamp,
})

/**
 * How long the app stays in the background after it opens a link.
 */
const AWAY_MS = 400

type Functions = Record<string, (...args: any[]) => unknown>

interface Stack {
  methodName: string
  lineNumber: number
  column: number
}

/**
 * Builds an object of modules by name. A module appears if `native.modules` lists it: its
 * functions come from `play`, those written in `played` replace them, and `constants` adds to what
 * `getConstants` answers. An entry in `played` or `constants` for a module that isn't listed has
 * no effect.
 */
export function playModules(
  {system, size, native, stored, link, report, language}: Outside,
  clock: Clock,
  emit: (event: string, payload: object) => void,
) {
  const insets = insetsOf(system)
  const metrics = {...size, scale: 3, fontScale: 1, densityDpi: 480}
  // Android is given physical pixels, so a width of 360 becomes 1080 at the scale of 3.
  const pixels = {...metrics, width: size.width * 3, height: size.height * 3}
  // Takes three plain numbers joined by dots: "0.76.3" gives 0, 76 and 3.
  const [major, minor, patch] = native.reactNative.split('.').map(Number)
  const reactNativeVersion = {major, minor, patch, prerelease: null}

  const constants: Record<string, object> = {
    PlatformConstants: {
      reactNativeVersion,
      ...(system === 'ios'
        ? {osVersion: '18.0', systemName: 'iOS', interfaceIdiom: 'phone'}
        : {Version: 34, Release: '14', Model: 'Pixel', Brand: 'google', Manufacturer: 'Google'}),
    },
    AppState: {initialAppState: 'active'},
    DeviceInfo: {
      Dimensions:
        system === 'ios'
          ? {window: metrics, screen: metrics}
          : {windowPhysicalPixels: pixels, screenPhysicalPixels: pixels},
      isEdgeToEdge: true,
    },
    I18nManager: {localeIdentifier: language.replace('-', '_')},
    RNCSafeAreaContext: {}, // An iPhone knows the insets only once the app is in front.
    SourceCode: {scriptURL: 'assets://index.bundle'},
    StatusBarManager: {HEIGHT: insets.top},
  }

  const openLinks: Functions = {
    getInitialURL: async () => link ?? null,
    canOpenURL: async (url: string) => /^https?:/.test(url), // No other apps are installed.
    /** The person opens the link and comes back. */
    async openURL() {
      // The app leaves at once and is active again after `AWAY_MS`. The promise resolves without
      // waiting for the return.
      emit('appStateDidChange', {app_state: 'background'})
      clock.start(() => emit('appStateDidChange', {app_state: 'active'}), AWAY_MS)
    },
  }
  // Joins the message and at most eight places of the stack into one report, a line for each.
  const reportError = ({message, stack = []}: {message: string; stack?: Stack[]}) => {
    const places = stack.slice(0, 8).map((at) => `    ${at.methodName} ${at.lineNumber}:${at.column}`)
    report(['an uncaught error: ' + message, ...places].join('\n'))
  }
  // A copy, so what the app writes never reaches `stored`.
  const store = new Map(Object.entries(stored))
  type Done = (error: null, answer?: unknown) => void
  // Tells of success later, while the store has already changed by the time the caller goes on.
  const written = (done?: Done) => clock.later(() => done?.(null))

  const played: Record<string, Functions> = {
    AppState: {getCurrentAppState: (done) => clock.later(() => done({app_state: 'active'}))},
    Appearance: {getColorScheme: () => 'light'},
    DialogManagerAndroid: {showAlert: ({title, message}) => report(`a dialog of the system's: ${title} ${message}`)},
    ExceptionsManager: {
      reportException: reportError,
      // These two get message and stack as separate arguments, while `reportException` gets one
      // object.
      reportFatalException: (message, stack) => reportError({message, stack}),
      reportSoftException: (message, stack) => reportError({message, stack}),
    },
    IntentAndroid: openLinks,
    LinkingManager: openLinks,
    NativeIdleCallbacksCxx: {
      // The work is told that it has 10 ms left however long it takes. What `clock.start` returns
      // is the id that the app hands to `cancelIdleCallback`, and so to `clock.stop`.
      requestIdleCallback: (work) => clock.start(() => work({didTimeout: false, timeRemaining: () => 10}), 20),
      cancelIdleCallback: clock.stop,
    },
    NativeMicrotasksCxx: {queueMicrotask: (work) => void Promise.resolve().then(work)},
    NativePerformanceCxx: {now: () => clock.now},
    NativeReactNativeFeatureFlagsCxx: Object.fromEntries(
      Object.entries(native.flags).map(([name, value]) => [name, () => value]),
    ),
    Networking: {sendRequest: () => report('an upload was sent, which the engine cannot do')},
    RNCAsyncStorage: {
      // Reads the store when the callback runs, so a write made between the call and the callback
      // is seen. A key without a value gives null, not undefined.
      multiGet: (keys: string[], done: Done) =>
        clock.later(() =>
          done(
            null,
            keys.map((key) => [key, store.get(key) ?? null]),
          ),
        ),
      // A value that isn't a text is reported and skipped. The other pairs are stored, and the
      // callback still hears of no error.
      multiSet(pairs: [string, unknown][], done: Done) {
        for (const [key, value] of pairs) {
          if (typeof value === 'string') store.set(key, value)
          else report(`only texts can be stored: ${key} is ${value}`)
        }
        written(done)
      },
      multiRemove(keys: string[], done: Done) {
        for (const key of keys) store.delete(key)
        written(done)
      },
      clear(done: Done) {
        store.clear()
        written(done)
      },
      getAllKeys: (done: Done) => clock.later(() => done(null, [...store.keys()])),
    },
    RNCGeolocation: {getCurrentPosition: (_, done) => clock.later(() => done(positionAt(clock.now)))},
  }

  const modules = Object.fromEntries(
    Object.entries(native.modules).map(([name, functions]) => {
      const known = Object.entries(functions).map(([key, answer]) => [key, play(answer, clock)] as const)
      // The order matters: the functions in `played` come last and so win over the recorded
      // answers of the same name.
      const module: Functions = {...Object.fromEntries(known), ...played[name]}
      if (constants[name]) {
        // Merged once, so that each call returns the same object. Where both name a constant, the
        // one written above wins.
        const all = {...(functions.getConstants?.value as object), ...constants[name]}
        module.getConstants = () => all
      }
      return [name, module]
    }),
  )
  return modules
}

/**
 * Turns a recorded answer into a function. With `callback: [null, 5]`, the first function among
 * the arguments is called later with null and 5. An empty `callback` still calls it, without
 * arguments, whereas a missing one leaves it alone.
 */
const play =
  ({value, isPromise, callback}: Answer, clock: Clock) =>
  (...args: unknown[]) => {
    const done = callback && args.find((arg) => typeof arg === 'function')
    if (done) clock.later(() => (done as (...answer: unknown[]) => void)(...callback))
    return isPromise ? Promise.resolve(value) : value
  }
