// Expo's native modules. Functions without an answer here return undefined.
import {expo} from '../../app.json'
import type {Clock} from './clock'
import {createFetchModule} from './fetch'
import {positionAt} from './react-native'
import {EventEmitter, NativeModule, SharedObject, SharedRef} from './shared-object'
import type {ExpoModule, Outside} from './types'

/** The keys are "Module.function". */
const answersIn = (language: string, now: number): Record<string, unknown> => ({
  'ExpoApplication.nativeApplicationVersion': expo.version,
  'ExpoClipboard.setStringAsync': true,
  'ExpoLocalization.getLocales': [{languageTag: language, languageCode: language.slice(0, 2), regionCode: 'CN'}],
  'ExpoLocation.getCurrentPositionAsync': positionAt(now),
  'ExpoLocation.getProviderStatusAsync': {locationServicesEnabled: true, gpsAvailable: true, networkAvailable: true},
  'ExpoLocation.reverseGeocodeAsync': [
    {country: '中国', region: '上海市', city: '上海市', district: '黄浦区', street: '瞿溪路', streetNumber: '1077号'},
  ],
  'FileSystem.cacheDirectory': 'file:///data/cache/',
  'FileSystem.documentDirectory': 'file:///data/files/',
  'LocationModuleNext.geocode': [
    {coordinates: positionAt(now).coords, formattedAddress: '中国上海市黄浦区瞿溪路1077号', city: '上海市'},
  ],
})

/** On Android, these functions also need the permission to locate the phone. */
const REFUSED_BY_ANDROID = ['ExpoLocation.geocodeAsync', 'ExpoLocation.reverseGeocodeAsync']

export function createExpo(outside: Outside, clock: Clock) {
  const answers = answersIn(outside.language, outside.now)
  // One set for all modules, so a permission requested through one of them counts in the others
  // too.
  const allowed = new Set<string>()
  const isAllowed = (permission: string) => outside.isAllowed || allowed.has(permission)
  /** The person allows everything that the app asks for. */
  function askPermission(name: string) {
    // "requestForegroundPermissionsAsync" gives the verb "request" and the permission
    // "Foreground", the same word that `isRefused` looks up. A "get" only reads the state, so it
    // stays "undetermined" until a request.
    const [, verb, permission] = /(get|request)(\w*)PermissionsAsync$/.exec(name)!
    if (verb === 'request') allowed.add(permission!)
    const granted = isAllowed(permission!)
    return {granted, status: granted ? 'granted' : 'undetermined', canAskAgain: true, expires: 'never'}
  }
  const isRefused = (name: string) =>
    outside.system === 'android' && REFUSED_BY_ANDROID.includes(name) && !isAllowed('Foreground')
  // `createModule` fills this under "module/view", and `getViewConfig` reads it.
  const configs: Record<string, object> = {}

  // Gives the target the members that the native code lists. `path` is the first part of the keys
  // in `answers`. Answers are looked up at the call, and asynchronous ones settle through the
  // clock, so a refusal depends on the permissions at that later moment.
  function define<Target extends object>(target: Target, path: string, members: Omit<ExpoModule, 'classes' | 'views'>) {
    const answer = (name: string) =>
      name.endsWith('PermissionsAsync') ? askPermission(name) : answers[`${path}.${name}`]
    const functions: [string, () => unknown][] = [
      ...members.functions.map((name): [string, () => unknown] => [name, () => answer(name)]),
      ...members.asyncFunctions.map((name): [string, () => unknown] => [
        name,
        () =>
          new Promise((resolve, reject) =>
            clock.later(() =>
              isRefused(`${path}.${name}`) ? reject(new Error('Not authorized')) : resolve(answer(name)),
            ),
          ),
      ]),
    ]
    // Properties defined this way are read-only by default. These flags let later code put its own
    // functions in their place.
    for (const [name, value] of functions)
      Object.defineProperty(target, name, {value, configurable: true, writable: true})
    for (const name of members.properties) {
      // The empty setter makes assignments go unnoticed. With a getter alone they would throw in
      // strict mode.
      Object.defineProperty(target, name, {configurable: true, get: () => answer(name), set() {}})
    }
    return target
  }

  // Builds one module from its description: its own members, then its classes, and then what React
  // needs to know about its views.
  function createModule(name: string, {classes, views, ...members}: ExpoModule) {
    const module = define(new NativeModule(), name, members)
    for (const [className, parts] of Object.entries(classes)) {
      // Each entry needs a class of its own, because its members are put on the prototype and
      // would otherwise be mixed with those of other classes.
      const Class = class extends SharedRef {}
      define(Class.prototype, `${name}.${className}`, parts)
      // The class gets two names: "FileSystemFile" is also found as "File". The lookahead requires
      // a letter after the prefix, so a class called just "FileSystem" keeps its name.
      module[className] = module[className.replace(/^FileSystem(?=.)/, '')] = Class
    }
    // A view without a name goes by its module's name alone. The functions of views are all
    // asynchronous.
    module.ViewPrototypes = Object.fromEntries(
      Object.entries(views).map(([view, {functions}]) => [
        view ? `${name}_${view}` : name,
        define({}, `${name}.${view}`, {functions: [], asyncFunctions: functions, properties: []}),
      ]),
    )
    for (const [view, {props, events}] of Object.entries(views)) {
      // Events are listed as attributes too. `slice(2)` drops the "on", so the native event of
      // "onLoad" is "topLoad".
      configs[`${name}/${view}`] = {
        validAttributes: Object.fromEntries([...props, ...events].map((prop) => [prop, true])),
        directEventTypes: Object.fromEntries(
          events.map((event) => [`top${event.slice(2)}`, {registrationName: event}]),
        ),
      }
    }
    return module
  }

  const modules = Object.fromEntries(
    Object.entries(outside.native.expoModules).map(([name, module]) => [name, createModule(name, module)]),
  )
  // The working classes for requests and responses take the place of the ones that `createModule`
  // made from the description.
  Object.assign(modules.ExpoFetchModule!, createFetchModule(outside, clock))
  return {
    modules,
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    // Null means that no such view is known.
    getViewConfig: (module: string, view = '') => configs[`${module}/${view}`] ?? null,
    reloadAppAsync: async () => outside.report('the app was started anew'),
    uuidv4: () =>
      'xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx'.replace(/x/g, () => Math.floor(Math.random() * 16).toString(16)),
  }
}
