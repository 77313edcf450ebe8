// The linter's own rules for src: who may import what, how it is exported, and two calls that go wrong without a sign.
const {existsSync, readdirSync, readFileSync} = require('node:fs')
const path = require('node:path')

/** Each imports only rooms named before it. */
const ROOMS = [
  'platform',
  'kit',
  'locales',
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

module.exports = {
  meta: {name: 'house'},
  rules: {
    imports,
    'named-exports': namedExports,
    'steady-endpoint': steadyEndpoint,
    'texts-when-needed': textsWhenNeeded,
  },
}
