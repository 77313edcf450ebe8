// Reads from the installed packages which native modules and functions a phone has. So a module that no package brings
// is missing on the simulated phone too.
import {existsSync, readdirSync, readFileSync} from 'node:fs'
import {createRequire} from 'node:module'
import path from 'node:path'
import {dependencies} from '../react-native.config'
import type {Answer, ExpoModule, Members, NativeCode, PhoneSystem} from './engine/types'

const PACKAGES = 'node_modules'

/** For a system on which a library isn't linked, this holds null. */
const linking: Record<string, {platforms?: {[system in PhoneSystem]?: null}}> = dependencies

export const readNativeCode = (system: PhoneSystem): NativeCode => ({
  modules: readModules(system),
  expoModules: readExpoModules(system),
  flags: readFlags(),
  reactNative: readPackage('react-native').version as string,
})

const readPackage = (name: string) => JSON.parse(readFileSync(path.join(PACKAGES, name, 'package.json'), 'utf8'))

/** React Native's own code generator reads the modules, as in every build. */
function readModules(system: PhoneSystem) {
  const {combineSchemasInFileList} = createRequire(path.resolve(PACKAGES, 'react-native/package.json'))(
    '@react-native/codegen/lib/cli/combine/combine-js-to-schema',
  )
  const linked = Object.keys(readPackage('..').dependencies).filter(
    (name) => linking[name]?.platforms?.[system] !== null,
  )
  const folders = linked.flatMap((name) => {
    const {codegenConfig} = readPackage(name)
    const libraries: {jsSrcsDir?: string}[] = codegenConfig ? (codegenConfig.libraries ?? [codegenConfig]) : []
    return libraries.flatMap(({jsSrcsDir}) => (jsSrcsDir ? [path.join(PACKAGES, name, jsSrcsDir)] : []))
  })
  const schema = combineSchemasInFileList(folders, system)
  const modules: Record<string, Record<string, Answer>> = {}
  for (const {type, moduleName, excludedPlatforms = [], spec, aliasMap} of Object.values<any>(schema.modules)) {
    // A module that excludes both systems is written in C++, and exists on both.
    const isElsewhere = excludedPlatforms.length === 1 && excludedPlatforms[0].toLowerCase() === system
    if (type !== 'NativeModule' || isElsewhere) continue
    modules[moduleName] = Object.fromEntries(
      spec.methods.map(({name, typeAnnotation}: any) => [name, answerOf(typeAnnotation, aliasMap)]),
    )
  }
  return modules
}

function answerOf({returnTypeAnnotation, params, typeAnnotation}: any, aliases: any): Answer {
  if (typeAnnotation) return answerOf(typeAnnotation, aliases) // This function is optional.
  const callback = params.find((param: any) => param.typeAnnotation.type === 'FunctionTypeAnnotation')
  return {
    value: valueOf(returnTypeAnnotation.elementType ?? returnTypeAnnotation, aliases),
    ...(returnTypeAnnotation.type === 'PromiseTypeAnnotation' && {isPromise: true}),
    ...(callback && {
      callback: callback.typeAnnotation.params.map((param: any) => valueOf(param.typeAnnotation, aliases)),
    }),
  }
}

/** The emptiest value of a type, such as "" for a text. */
function valueOf({type, name, properties = []}: any, aliases: any): unknown {
  if (type === 'TypeAliasTypeAnnotation') return valueOf(aliases[name], aliases)
  if (/^(Object|GenericObject)/.test(type)) {
    const needed = properties.filter(({optional}: any) => !optional)
    return Object.fromEntries(needed.map((one: any) => [one.name, valueOf(one.typeAnnotation, aliases)]))
  }
  if (type.startsWith('String')) return ''
  if (type.startsWith('Boolean')) return false
  if (/^(Number|Int32|Double|Float)/.test(type)) return 0
  return type.startsWith('Array') ? [] : null
}

function readFlags(): Record<string, boolean | number> {
  const file = 'react-native/ReactCommon/react/featureflags/ReactNativeFeatureFlagsDefaults.h'
  const found = readFileSync(path.join(PACKAGES, file), 'utf8').matchAll(/(\w+)\(\) override \{\s*return ([\w.]+);/g)
  return Object.fromEntries(Array.from(found, ([, name, value]) => [name, JSON.parse(value!)]))
}

/** Expo's modules describe themselves in their native code, with nearly the same words on Android and iOS. */
function readExpoModules(system: PhoneSystem) {
  const modules: Record<string, ExpoModule> = {}
  for (const name of readdirSync(PACKAGES).filter((name) => /^expo(-|$)/.test(name))) {
    const folder = path.join(PACKAGES, name, system)
    if (!existsSync(folder)) continue
    const files = readdirSync(folder, {recursive: true}).map(String)
    const sources = files
      .filter((file) => /\.(kt|swift)$/.test(file) && !/\b(test|androidTest|Tests)\b/.test(file))
      .map((file) => readFileSync(path.join(folder, file), 'utf8'))
    for (const source of sources) {
      Object.assign(modules, readExpoModule(source, sources.join('\n')), readMarkedModule(source))
    }
  }
  return modules
}

/** Finds the names in a text that are declared by `word("name")`. */
const named = (text: string, word: string) =>
  Array.from(text.matchAll(new RegExp(`(?<![\\w.])(?:${word})(?:<[^(]*>)?\\(\\s*"(\\w+)"`, 'g')), ([, name]) => name!)

const quoted = (text: string) => Array.from(text.matchAll(/"(\w+)"/g), ([, name]) => name!)

const membersOf = (text: string): Members => ({
  functions: named(text, 'Function|StaticFunction'),
  asyncFunctions: named(text, 'AsyncFunction|StaticAsyncFunction'),
  properties: named(text, 'Property|Constant'),
})

function readExpoModule(source: string, all: string): Record<string, ExpoModule> {
  const start = source.search(/ModuleDefinition\s*\{/)
  if (start < 0) return {}
  const body = blockFrom(source, start)
  const [, quotedName, constant] = /(?<!\w)Name\((?:"([\w.]+)"|(\w+))\)/.exec(body) ?? []
  const name = quotedName ?? new RegExp(`\\b${constant} = "([\\w.]+)"`).exec(source)?.[1]
  if (!name) return {}

  const views = blocksOf(body, /(?<![\w.])View\(\s*(\w+)[^{]*\{/g)
  const classes = blocksOf(body, /(?<![\w.])Class(?:<[^(]*>)?\(([^{]*?)\)\s*\{/g)
  const own = [...views, ...classes].reduce((rest, {inside}) => rest.replace(inside, '{}'), body)
  // The list of events may be a constant, even in another file: `val cameraEvents = arrayOf("onCameraReady", …)`.
  const eventsOf = (text: string) =>
    Array.from(text.matchAll(/(?<!\w)Events\(([^)]*)\)/g), ([, list]) => list!).flatMap((list) => {
      const name = /^\W*([a-z]\w*)\W*$/.exec(list)?.[1]
      return quoted(name ? (new RegExp(`\\b${name} = \\w*[([]([^)\\]]*)`).exec(all)?.[1] ?? '') : list)
    })
  return {
    [name]: {
      ...membersOf(own),
      classes: Object.fromEntries(
        classes.map(({head, inside}) => [/"(\w+)"/.exec(head)?.[1] ?? /\w+/.exec(head)![0], membersOf(inside)]),
      ),
      views: Object.fromEntries(
        views.map(({head, inside}, index) => [
          named(inside, 'Name')[0] ?? (index ? head : ''),
          {
            props: [
              ...named(inside, 'Prop'),
              ...blocksOf(inside, /(?<!\w)PropGroup(?:<[^(]*>)?\(([^{]*)\{/g).flatMap(({head}) => quoted(head)),
            ],
            events: eventsOf(inside),
            functions: [...membersOf(inside).asyncFunctions, ...membersOf(inside).functions],
          },
        ]),
      ),
    },
  }
}

/** Newer modules have no definition, but mark their members, as in `@JS suspend fun getLastUpdateTimeAsync(): Double`. */
function readMarkedModule(source: string): Record<string, ExpoModule> {
  const name = /^@ExpoModule\("(\w+)"/m.exec(source)?.[1]
  if (!name) return {}
  const module: ExpoModule = {functions: [], asyncFunctions: [], properties: [], classes: {}, views: {}}
  for (const text of source.split(/@JS\b/).slice(1)) {
    // The mark may give the member another name, as in `@JS("getTime")`.
    const [head, given, keyword, own] = /^(?:\("(\w+)")?[^]*?\b(func?|va[lr]) (\w+)[^{]*/.exec(text)!
    const isAsync = /\b(suspend|async)\b/.test(head)
    const kind = keyword!.startsWith('va') ? 'properties' : isAsync ? 'asyncFunctions' : 'functions'
    module[kind].push(given ?? own!)
  }
  return {[name]: module}
}

/** For each match, returns its first group and the text in the braces after it. */
const blocksOf = (text: string, pattern: RegExp) =>
  Array.from(text.matchAll(pattern), ({index, 0: found, 1: head}) => ({
    head: head!,
    inside: blockFrom(text, index + found.length - 1),
  }))

function blockFrom(text: string, from: number) {
  const start = text.indexOf('{', from)
  let depth = 0
  for (let at = start; at < text.length; at++) {
    if (text[at] === '{') depth++
    if (text[at] === '}' && !--depth) return text.slice(start, at + 1)
  }
  return ''
}
