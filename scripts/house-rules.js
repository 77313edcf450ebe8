// The linter's own rules for src: who may import what, how it is exported, and calls that go wrong without a sign.
const {existsSync, readdirSync, readFileSync} = require('node:fs')
const path = require('node:path')

/** Each imports only rooms named before it. */
const ROOMS = [
  'locales',
  'platform',
  'kit',
  'constants',
  'utils',
  'api',
  'services',
  'hooks',
  'components',
  'design',
  'pages',
  'app',
  'testing',
]
const ROUTE_TABLE = 'app/pages.ts'
const HOME = 'pages/home'

/** What only one place takes from React Native, so that everybody else gets it from there. */
const OWNERS = {Platform: 'platform', Text: 'kit/text', TextInput: 'kit/text'}

const isWithin = (file, folder) => file.startsWith(`${folder}/`)

/** A page's own `testing.ts` is what its tests share. */
const isTest = (file) => /(\.test|\/testing)\.tsx?$/.test(file)

/** A rule for the files of src. It gets the name of each from there on. */
const inSrc = (create) => ({
  create(context) {
    const file = path.relative('src', path.relative(context.cwd, context.filename)).replaceAll(path.sep, '/')
    return isWithin(file, '..') ? {} : create(context, file)
  },
})

/** From src on, as `file` is. Nothing for a package. */
function resolve(file, source) {
  if (source.startsWith('@/')) return source.slice(2)
  return source.startsWith('.') ? path.posix.join(path.posix.dirname(file), source) : undefined
}

/** What the files of a folder import. The pattern finds it in their text. */
function importsOf(folder, pattern) {
  const names = readdirSync(`src/${folder}`, {recursive: true}).filter((name) => /\.tsx?$/.test(name))
  return names.flatMap((name) => {
    const file = path.posix.join(folder, name.replaceAll(path.sep, '/'))
    return Array.from(readFileSync(`src/${file}`, 'utf8').matchAll(pattern), ([, source]) => resolve(file, source))
  })
}

const importsOfAreas = new Map()

/** Whether any file of one area of `components` imports from another. */
function uses(area, other) {
  if (!importsOfAreas.has(area))
    importsOfAreas.set(area, importsOf(`components/${area}`, /(?:from |import[ (])'([^']+)'/g))
  return importsOfAreas.get(area).some((imported) => isWithin(`${imported}/`, `components/${other}`))
}

/** A family of routes has no page of its own, but a folder for each route. */
const isFamily = (folder) => !existsSync(`src/pages/${folder}/index.tsx`)

function whyNotInPage(file, imported) {
  const [, folder, route] = file.split('/')
  const [, , other] = imported.split('/')
  if (!isFamily(folder) || other === route || other === 'shared') return null
  return `A route imports its own folder and \`shared\`: what two of them need moves to pages/${folder}/shared.`
}

function whyNot(file, imported, isLater) {
  const [room, folder] = file.split('/')
  const [otherRoom, otherFolder] = imported.split('/')
  if (otherRoom === 'testing' || isWithin(`${imported}/`, '../sandbox'))
    return isTest(file) || room === 'testing' ? null : 'Only tests import `testing` and the sandbox.'
  if (ROOMS.indexOf(otherRoom) > ROOMS.indexOf(room)) return `\`${room}\` comes before \`${otherRoom}\`.`
  if (room === otherRoom && folder === otherFolder) return room === 'pages' ? whyNotInPage(file, imported) : null
  if (room === 'components' && otherRoom === room && otherFolder !== 'common') {
    if (folder === 'common') return 'Every area may use `common`, so it uses none of them.'
    if (uses(otherFolder, folder)) return `\`${otherFolder}\` uses \`${folder}\`: what both need moves to \`common\`.`
  }
  if (otherRoom !== 'pages') return null
  if (file === ROUTE_TABLE && imported === HOME)
    return isLater ? 'Import Home plainly: loaded later, it would wait for all that the other pages share.' : null
  if (file === ROUTE_TABLE && isLater) return null
  return `Only ${ROUTE_TABLE} names a page, as () => import(…). What others need too moves to a lower room.`
}

const imports = inSrc((context, file) => {
  const check = (node, source, isLater = false) => {
    const imported = typeof source?.value === 'string' && resolve(file, source.value)
    const message = imported && whyNot(file, imported, isLater)
    if (message) context.report({node, message})
  }
  const checkSource = (node) => check(node, node.source)

  return {
    ImportDeclaration(node) {
      checkSource(node)
      if (node.importKind === 'type') return
      if (/^es-toolkit(\/\w+)?$/.test(node.source.value) && !isTest(file))
        context.report({node, message: "An index brings all of it: name the function, 'es-toolkit/array/groupBy'."})
      if (node.source.value !== 'react-native') return
      for (const {imported, importKind} of node.specifiers) {
        const owner = Object.hasOwn(OWNERS, imported?.name ?? '') && OWNERS[imported.name]
        if (owner && importKind !== 'type' && !isWithin(file, owner))
          context.report({node, message: `Only ${owner} takes \`${imported.name}\` from React Native.`})
      }
    },
    ExportNamedDeclaration: checkSource,
    ExportAllDeclaration: checkSource,
    TSImportType: checkSource,
    ImportExpression: (node) => check(node, node.source, true),
    CallExpression(node) {
      const [source] = node.arguments
      if (node.callee.name !== 'require' || !/^(@\/|\.)/.test(source?.value)) return
      // Tests load modules anew, and the bundler takes pictures this way.
      if (isTest(file) || /\.(png|jpe?g|webp|gif|svg)$/.test(source.value)) return
      context.report({node, message: 'Use import.'})
    },
  }
})

function isPage(file) {
  const [, folder, route] = file.match(/^pages\/([^/]+)\/(?:([^/]+)\/)?index\.tsx$/) ?? []
  return !!folder && (!route || (isFamily(folder) && route !== 'shared'))
}

let loadedLater

function isLoadedLater(file) {
  loadedLater ??= new Set(importsOf('.', /import\('([^']+)'/g))
  return loadedLater.has(file.replace(/(\/index)?(\.web)?\.tsx?$/, ''))
}

const namedExports = inSrc((context, file) => ({
  ExportDefaultDeclaration(node) {
    if (isPage(file) || file.endsWith('demo.tsx') || isLoadedLater(file)) return
    context.report({node, message: 'Export it by name: only pages, demos and what import(…) loads have a default.'})
  },
}))

const isFunction = (node) => /^(ArrowFunctionExpression|FunctionExpression|FunctionDeclaration)$/.test(node.type)

const functionAround = ({parent}) => parent && (isFunction(parent) ? parent : functionAround(parent))

function findVariable(scope, name) {
  return scope && (scope.set.get(name) ?? findVariable(scope.upper, name))
}

/** An endpoint that is another one at each drawing is asked again at each drawing, and each answer draws. */
const steadyEndpoint = inSrc((context) => ({
  CallExpression(call) {
    /** What a name stands for, if the function that calls has made it. */
    const valueOf = (node) => {
      if (node?.type !== 'Identifier') return node
      const made = findVariable(context.sourceCode.getScope(node), node.name)?.defs[0]
      if (!made || made.type === 'Parameter' || functionAround(made.node) !== functionAround(call)) return undefined
      return valueOf(made.type === 'FunctionName' ? made.node : made.node.init)
    }
    const isMadeAnew = (given) => {
      const node = valueOf(given)
      if (!node) return false
      if (node.type === 'ConditionalExpression') return [node.consequent, node.alternate].some(isMadeAnew)
      if (node.type === 'LogicalExpression') return [node.left, node.right].some(isMadeAnew)
      if (node.type === 'CallExpression') return node.callee.property?.name === 'bind'
      return isFunction(node) || (node.type.startsWith('TS') && isMadeAnew(node.expression))
    }
    const [first] = call.arguments
    const endpoint =
      (call.callee.name === 'useAnswer' && first) ||
      (call.callee.name === 'usePagination' &&
        valueOf(first)?.properties?.find(({key}) => key?.name === 'getData')?.value)
    if (!isMadeAnew(endpoint)) return
    const message =
      'A function made while drawing is asked without end: move it out, and hand it what it needs as payload.'
    context.report({node: first, message})
  },
}))

/** Outside every function, save those that a list calls at once. */
function runsAtLoad(node) {
  const around = functionAround(node)
  return (
    !around || (/^(map|flatMap|forEach|reduce|from)$/.test(around.parent.callee?.property?.name) && runsAtLoad(around))
  )
}

const textsWhenNeeded = inSrc((context) => ({
  CallExpression(node) {
    if (node.callee.name !== 't' || !runsAtLoad(node)) return
    context.report({node, message: 'Read while the module loads, a text stays in that language: keep its id instead.'})
  },
}))

/** Only `utils/price` writes the currency's sign, and English texts, where Chinese ones say "元". */
const onePrice = inSrc((context, file) => {
  if (isTest(file) || file === 'utils/price.ts' || file.endsWith('demo.tsx')) return {}
  const sign = isWithin(file, 'locales') ? /￥/ : /[¥￥]/
  const check = (node, text) => {
    if (typeof text !== 'string' || !sign.test(text)) return
    context.report({node, message: 'Amounts are written by `formatPriceNumber` and drawn in large by `FormatFee`.'})
  }
  return {
    Literal: (node) => check(node, node.value),
    JSXText: (node) => check(node, node.value),
    TemplateElement: (node) => check(node, node.value.raw),
  }
})

/** What opens, closes or replaces a page or a dialog, or leads to another app. */
const STEPS = {
  links: /^open$/,
  social: /^(openMiniProgram|share)$/,
  NavigationService: /^(navigate|push|replace|goBack|back|pop|popToTop|reset)$/,
  Modal: /^(alert|prompt)$/,
}
/** Functions of other files that do so. */
const SHARED_STEPS =
  /^(open[A-Z]\w+|showConfirmDialog|askYesNo|successModal|errorModal|chooseAction|checkProduct|askForCertification)$/

/** They tell whether the person is still there: an answer to a dialog does too. */
const QUESTION = /^(isStillShown|askYesNo|chooseAction|checkUserCertification)$/

const nameOf = ({callee}) => callee.name ?? callee.property?.name

/** The parts of a node in the order in which they run, without the functions in it. */
const partsOf = (node) =>
  Object.entries(node)
    .flatMap(([key, value]) => (key === 'parent' ? [] : value))
    .filter((part) => typeof part?.type === 'string' && !isFunction(part))

/** Nothing that stands below runs after it. */
function isEnd(node) {
  if (node?.type === 'BlockStatement') return isEnd(node.body.at(-1))
  if (node?.type === 'SwitchCase') return isEnd(node.consequent.at(-1))
  return /^(Return|Throw|Break|Continue)Statement$/.test(node?.type)
}

/** Awaited, but done at once: a slot gets its value, a form or the phone tells what it knows. */
const isAtOnce = (node) =>
  node.type === 'CallExpression' &&
  ((nameOf(node) === 'refresh' && node.arguments.length > 1) ||
    /^(submitFields|canOpen|getAddressFromStorage)$/.test(nameOf(node)) ||
    node.callee.object?.name === 'storage')

/** What was last on the way through a node: "late" after an answer or a pause, "asked" after a question. */
function lastIn(node) {
  if (!node || isFunction(node)) return undefined
  if (node.type === 'CallExpression' && QUESTION.test(nameOf(node))) return 'asked'
  if (node.type === 'AwaitExpression') return lastIn(node.argument) ?? (isAtOnce(node.argument) ? undefined : 'late')
  const branches =
    (node.type === 'IfStatement' && [node.consequent, node.alternate]) ||
    (node.type === 'TryStatement' && [node.block, node.handler?.body])
  if (!branches) return lastOf(partsOf(node))
  const ends = branches.filter((branch) => branch && !isEnd(branch)).map(lastIn)
  return lastIn(node.finalizer) ?? (ends.includes('late') ? 'late' : ends.find(Boolean)) ?? lastIn(node.test)
}

const lastOf = (nodes) => nodes.reduceRight((found, node) => found ?? lastIn(node), undefined)

/** What was last before a node. A function begins anew, unless it waits for something. */
function lastBefore(node) {
  const {parent} = node
  if (!parent) return undefined
  // A promise runs its function at once.
  if (isFunction(node) && parent.type !== 'NewExpression') {
    const waits = parent.type === 'CallExpression' && /^(then|catch|finally|setTimeout)$/.test(nameOf(parent))
    return waits ? (lastIn(parent.callee) ?? 'late') : undefined
  }
  const parts = partsOf(parent)
  const before = parts
    .slice(0, Math.max(0, parts.indexOf(node)))
    .filter((part) => part !== parent.consequent && !isEnd(part))
  return lastOf(before) ?? lastBefore(parent)
}

/** The options of a dialog that belongs to no page. */
const isOfApp = ({properties}) => !!properties?.some(({key}) => key?.name === 'ofApp')

/** Nothing that a person didn't just ask for opens, closes or replaces what they see, save the login. */
const lateSteps = inSrc((context, file) => {
  if (!/^(services\/(?!login)|hooks|components|design|pages)/.test(file) || isTest(file)) return {}

  /** A step, or a function of this file that takes one at once. */
  const isStep = ({callee, arguments: given}, callers = []) => {
    const {name, object, property} = callee
    if (object) return !!STEPS[object.name]?.test(property.name)
    if (!name || callers.includes(name)) return false
    const made = findVariable(context.sourceCode.getScope(callee), name)?.defs[0]
    if (!made || made.type === 'ImportBinding') return SHARED_STEPS.test(name) && !given.some(isOfApp)
    const value = made.type === 'FunctionName' ? made.node : made.node.init
    if (!value || made.type === 'Parameter') return false
    return isFunction(value) ? takesStep(value.body, [...callers, name]) : !!STEPS[value.name]?.test(name)
  }
  const takesStep = (node, callers) =>
    (node.type === 'CallExpression' && isStep(node, callers) && !lastFor(node)) ||
    partsOf(node).some((part) => takesStep(part, callers))
  const lastFor = (call) => lastOf(call.arguments) || lastBefore(call)

  return {
    CallExpression(node) {
      if (!isStep(node) || lastFor(node) !== 'late') return
      const message = 'The person may have gone elsewhere: after an answer or a pause, ask `isStillShown` first.'
      context.report({node, message})
    },
  }
})

module.exports = {
  meta: {name: 'house'},
  rules: {
    imports,
    'named-exports': namedExports,
    'one-price': onePrice,
    'steady-endpoint': steadyEndpoint,
    'late-steps': lateSteps,
    'texts-when-needed': textsWhenNeeded,
  },
}
