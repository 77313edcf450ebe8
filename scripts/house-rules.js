// The linter's own rules for `src`: which room may import what, what is exported how, and some mistakes that no type
// finds.
const {existsSync, readdirSync, readFileSync} = require('node:fs')
const path = require('node:path')

/** A room imports only rooms that stand before it in this list. */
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

/** Only these places may import the name from React Native. All others import it from there. */
const OWNERS = {Platform: 'platform', Text: 'kit/text', TextInput: 'kit/text'}

const isWithin = (file, folder) => file.startsWith(`${folder}/`)

/** A page's `testing.ts` holds what its tests share. */
const isTest = (file) => /(\.test|\/testing)\.tsx?$/.test(file)

/** Makes a rule that checks only files in `src`. `create` gets the file's name within `src`. */
const inSrc = (create) => ({
  create(context) {
    const file = path.relative('src', path.relative(context.cwd, context.filename)).replaceAll(path.sep, '/')
    return isWithin(file, '..') ? {} : create(context, file)
  },
})

/** Undefined for a package. */
function resolve(file, source) {
  if (source.startsWith('@/')) return source.slice(2)
  return source.startsWith('.') ? path.posix.join(path.posix.dirname(file), source) : undefined
}

function importsOf(folder, pattern) {
  const names = readdirSync(`src/${folder}`, {recursive: true}).filter((name) => /\.tsx?$/.test(name))
  return names.flatMap((name) => {
    const file = path.posix.join(folder, name.replaceAll(path.sep, '/'))
    return Array.from(readFileSync(`src/${file}`, 'utf8').matchAll(pattern), ([, source]) => resolve(file, source))
  })
}

const importsOfAreas = new Map()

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
  return `A route imports only its own folder and \`shared\`. Move what two routes need to pages/${folder}/shared.`
}

function whyNot(file, imported, isLater) {
  const [room, folder] = file.split('/')
  const [otherRoom, otherFolder] = imported.split('/')
  if (otherRoom === 'testing' || isWithin(`${imported}/`, '../sandbox'))
    return isTest(file) || room === 'testing' ? null : 'Only tests may import `testing` and the sandbox.'
  if (isWithin(imported, 'api/uncalled') && !isTest(file))
    return 'Move the endpoint out of `uncalled` first, to the file of its service.'
  if (ROOMS.indexOf(otherRoom) > ROOMS.indexOf(room))
    return `\`${room}\` can't import \`${otherRoom}\`: a room imports only rooms before it (docs/architecture.md).`
  if (room === otherRoom && folder === otherFolder) return room === 'pages' ? whyNotInPage(file, imported) : null
  if (room === 'components' && otherRoom === room && otherFolder !== 'common') {
    if (folder === 'common') return "`common` can't import other areas, because all of them may import `common`."
    if (uses(otherFolder, folder))
      return `\`${otherFolder}\` imports \`${folder}\` already. Move what both need to \`common\`.`
  }
  if (otherRoom !== 'pages') return null
  if (file === ROUTE_TABLE && imported === HOME)
    return isLater
      ? 'Use a plain import for Home: with import(…) it would wait for the script that all other pages share.'
      : null
  if (file === ROUTE_TABLE && isLater) return null
  return `Only ${ROUTE_TABLE} may import a page, as () => import(…). Move what others need to an earlier room.`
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
        context.report({
          node,
          message:
            "This would load the whole library. Import the function's own file, such as 'es-toolkit/array/groupBy'.",
        })
      if (node.source.value !== 'react-native') return
      for (const {imported, importKind} of node.specifiers) {
        const owner = Object.hasOwn(OWNERS, imported?.name ?? '') && OWNERS[imported.name]
        if (owner && importKind !== 'type' && !isWithin(file, owner))
          context.report({
            node,
            message: `Only ${owner} may import \`${imported.name}\` from React Native. Use what that folder exports.`,
          })
      }
    },
    ExportNamedDeclaration: checkSource,
    ExportAllDeclaration: checkSource,
    TSImportType: checkSource,
    ImportExpression: (node) => check(node, node.source, true),
    CallExpression(node) {
      const [source] = node.arguments
      if (node.callee.name !== 'require' || !/^(@\/|\.)/.test(source?.value)) return
      // Tests may load modules anew by `require`, and the bundler needs it for pictures.
      if (isTest(file) || /\.(png|jpe?g|webp|gif|svg)$/.test(source.value)) return
      context.report({node, message: 'Use `import` instead of `require`.'})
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
    context.report({
      node,
      message: 'Use a named export. Only pages, demos and files that import(…) loads have a default export.',
    })
  },
}))

const isFunction = (node) => /^(ArrowFunctionExpression|FunctionExpression|FunctionDeclaration)$/.test(node.type)

const functionAround = ({parent}) => parent && (isFunction(parent) ? parent : functionAround(parent))

function findVariable(scope, name) {
  return scope && (scope.set.get(name) ?? findVariable(scope.upper, name))
}

/**
 * An endpoint that is created while drawing is a new one at each drawing. So it is asked at each drawing, and each
 * answer causes the next drawing.
 */
const steadyEndpoint = inSrc((context) => ({
  CallExpression(call) {
    /** The value of a variable, if it was created in the function that makes the call. */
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
      'This function is new at each drawing, so requests would never end. Define it outside, and pass a payload.'
    context.report({node: first, message})
  },
}))

/**
 * Whether the call runs while the module loads: outside of all functions, or in one that a list's method calls at once.
 */
function runsAtLoad(node) {
  const around = functionAround(node)
  return (
    !around || (/^(map|flatMap|forEach|reduce|from)$/.test(around.parent.callee?.property?.name) && runsAtLoad(around))
  )
}

const textsWhenNeeded = inSrc((context) => ({
  CallExpression(node) {
    if (node.callee.name !== 't' || !runsAtLoad(node)) return
    context.report({
      node,
      message: 'This text would keep the language of the start. Store its id, and call `t` while drawing.',
    })
  },
}))

/** Only `utils/price` writes the currency's sign. English texts may contain "¥" where the Chinese ones have "元". */
const onePrice = inSrc((context, file) => {
  if (isTest(file) || file === 'utils/price.ts' || file.endsWith('demo.tsx')) return {}
  const sign = isWithin(file, 'locales') ? /￥/ : /[¥￥]/
  const check = (node, text) => {
    if (typeof text !== 'string' || !sign.test(text)) return
    context.report({node, message: 'Write amounts with `formatPrice`, or with the component `Money`.'})
  }
  return {
    Literal: (node) => check(node, node.value),
    JSXText: (node) => check(node, node.value),
    TemplateElement: (node) => check(node, node.value.raw),
  }
})

/** Calls that open, close or replace a page or a dialog, or open another app. */
const STEPS = {
  links: /^open$/,
  social: /^(visitMiniProgram|share)$/,
  NavigationService:
    /^(navigate|push|openLink|replace|replaceFrom|reset|goBack|popToTop|handBack|handDown|close|closeBelow)$/,
  Modal: /^(alert|prompt)$/,
}
/** Shared functions that take such a step. */
const SHARED_STEPS =
  /^(open[A-Z]\w+|showConfirmDialog|askYesNo|successModal|errorModal|chooseAction|checkPurchaseLimit|askForCertification)$/

/** These functions tell whether the person is still on the page. An answer to a dialog proves it too. */
const QUESTION = /^(isStillShown|askYesNo|chooseAction|checkUserCertification)$/

const nameOf = ({callee}) => callee.name ?? callee.property?.name

/** The parts of a node in the order in which they run. Functions within the node are left out. */
const partsOf = (node) =>
  Object.entries(node)
    .flatMap(([key, value]) => (key === 'parent' ? [] : value))
    .filter((part) => typeof part?.type === 'string' && !isFunction(part))

/** Whether nothing below this node runs after it, because it returns, throws or leaves a loop. */
function isEnd(node) {
  if (node?.type === 'BlockStatement') return isEnd(node.body.at(-1))
  if (node?.type === 'SwitchCase') return isEnd(node.consequent.at(-1))
  return /^(Return|Throw|Break|Continue)Statement$/.test(node?.type)
}

/** These calls are awaited, but end at once, so the person can't have left the page meanwhile. */
const isAtOnce = (node) =>
  node.type === 'CallExpression' &&
  ((nameOf(node) === 'refresh' && node.arguments.length > 1) ||
    /^(submitFields|canOpen|getAddressFromStorage)$/.test(nameOf(node)) ||
    node.callee.object?.name === 'storage')

/**
 * Returns what comes last when a node runs: "late" for an answer or a pause, "asked" for a question whether the person
 * is still there.
 */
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

/**
 * Returns what came last before a node runs. The code of a function begins with nothing before it, unless the function
 * waits for something, as in `then`.
 */
function lastBefore(node) {
  const {parent} = node
  if (!parent) return undefined
  // `new Promise` runs its function at once.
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

/** Whether a dialog belongs to the whole app and to no page. */
const isOfApp = ({properties}) => !!properties?.some(({key}) => key?.name === 'ofApp')

/**
 * After an answer or a pause, code must ask whether the person is still there before it opens, closes or replaces a
 * page or a dialog. Only the login is exempt.
 */
const lateSteps = inSrc((context, file) => {
  if (!/^(services\/(?!login)|hooks|components|design|pages)/.test(file) || isTest(file)) return {}

  /** Whether a call takes such a step, itself or by a function of the same file. */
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
      const message = 'After an answer or a pause the person may be on another page: ask `isStillShown` first.'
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
