// The linter's rules for who may import what in src. Each room imports only rooms named before it.
const {readdirSync, readFileSync} = require('node:fs')
const path = require('node:path')

const ROOMS = [
  'platform',
  'kit',
  'constants',
  'utils',
  'api',
  'locales',
  'services',
  'hooks',
  'components',
  'design',
  'pages',
  'app',
]
const ROUTE_TABLE = 'app/pages.ts'

/** What only one place takes from React Native, so that everybody else gets it from there. */
const OWNERS = {Platform: 'platform', Text: 'kit/text', TextInput: 'kit/text'}

const isWithin = (file, folder) => file.startsWith(`${folder}/`)

/** From src on, as `file` is. Nothing for a package. */
function resolve(file, source) {
  if (source.startsWith('@/')) return source.slice(2)
  return source.startsWith('.') ? path.posix.join(path.posix.dirname(file), source) : undefined
}

const importsOfAreas = new Map()

/** Whether any file of one area of `components` imports from another. */
function uses(area, other) {
  if (!importsOfAreas.has(area)) {
    const files = readdirSync(`src/components/${area}`, {recursive: true}).filter((name) => /\.tsx?$/.test(name))
    const imported = files.flatMap((name) => {
      const file = `components/${area}/${name.replaceAll(path.sep, '/')}`
      const sources = readFileSync(`src/${file}`, 'utf8').matchAll(/(?:from |import[ (])'([^']+)'/g)
      return Array.from(sources, ([, source]) => `${resolve(file, source)}/`)
    })
    importsOfAreas.set(area, imported)
  }
  return importsOfAreas.get(area).some((imported) => isWithin(imported, `components/${other}`))
}

function whyNot(file, imported, isLater) {
  const [room, folder] = file.split('/')
  const [otherRoom, otherFolder] = imported.split('/')
  if (ROOMS.indexOf(otherRoom) > ROOMS.indexOf(room)) return `\`${room}\` comes before \`${otherRoom}\`.`
  if (room === otherRoom && folder === otherFolder) return null
  if (room === 'components' && otherRoom === room && otherFolder !== 'common') {
    if (folder === 'common') return 'Every area may use `common`, so it uses none of them.'
    if (uses(otherFolder, folder)) return `\`${otherFolder}\` uses \`${folder}\`: what both need moves to \`common\`.`
  }
  if (otherRoom !== 'pages') return null
  if (file === ROUTE_TABLE && isLater) return null
  return `Only ${ROUTE_TABLE} names a page, as () => import(…). What others need too moves to a lower room.`
}

const imports = {
  create(context) {
    const file = path.relative('src', path.relative(context.cwd, context.filename)).replaceAll(path.sep, '/')
    if (isWithin(file, '..')) return {}

    const check = (node, source, isLater = false) => {
      const imported = typeof source?.value === 'string' && resolve(file, source.value)
      const message = imported && whyNot(file, imported, isLater)
      if (message) context.report({node, message})
    }
    const checkSource = (node) => check(node, node.source)

    return {
      ImportDeclaration(node) {
        checkSource(node)
        if (node.source.value !== 'react-native' || node.importKind === 'type') return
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
        if (/\.test\.tsx?$/.test(file) || /\.(png|jpe?g|webp|gif|svg)$/.test(source.value)) return
        context.report({node, message: 'Use import.'})
      },
    }
  },
}

module.exports = {meta: {name: 'house'}, rules: {imports}}
