// The linter's rules for who may import what in src. Each room imports only rooms named before it.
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

function whyNot(file, imported, isLater) {
  const [room, page] = file.split('/')
  const [otherRoom, otherPage] = imported.split('/')
  if (ROOMS.indexOf(otherRoom) > ROOMS.indexOf(room)) return `\`${room}\` comes before \`${otherRoom}\`.`
  if (otherRoom !== 'pages' || (room === 'pages' && page === otherPage)) return null
  if (file === ROUTE_TABLE && isLater) return null
  return `Only ${ROUTE_TABLE} names a page, as () => import(…). What others need too moves to a lower room.`
}

const imports = {
  create(context) {
    const file = path.relative('src', path.relative(context.cwd, context.filename)).replaceAll(path.sep, '/')
    if (isWithin(file, '..')) return {}

    const check = (node, source, isLater = false) => {
      if (typeof source?.value !== 'string' || !/^(@\/|\.)/.test(source.value)) return
      const imported = source.value.startsWith('@/')
        ? source.value.slice(2)
        : path.posix.join(path.posix.dirname(file), source.value)
      const message = whyNot(file, imported, isLater)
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
