import {readFileSync} from 'node:fs'
import {aliasRoutes, authRoutes, businessRoutes, mainRoutes} from '../../src/constants/routes'
import type {Sample} from './samples'

const patterns = {...mainRoutes, ...aliasRoutes, ...authRoutes, ...businessRoutes}
type Route = keyof typeof patterns

// The file is read as a text. An import would load Home too, which runs only in the app.
const table = readFileSync('src/app/pages.ts', 'utf8')

export const builtRoutes = (Object.keys(patterns) as Route[]).filter((name) =>
  new RegExp(`^ +${name}[:,]`, 'm').test(table),
)

export function addressOf(route: Route, {params = {}}: Sample) {
  const missing = Array.from(patterns[route].matchAll(/:(\w+)/g), ([, key]) => key!).filter((key) => !(key in params))
  if (missing.length)
    throw new Error(`${route} needs a row with ${missing.join(' and ')} in e2e/every-route/samples.ts`)
  // The address gets all parameters, even those that the app leaves out of its own addresses: a link from outside may
  // have them.
  const query = new URLSearchParams(Object.entries(params).map(([key, value]) => [key, String(value)]))
  const path = patterns[route].replace(/:(\w+)/g, (_, key: string) => {
    query.delete(key)
    return encodeURIComponent(params[key]!)
  })
  return [path.replace(/^\/?/, '/'), String(query)].filter(Boolean).join('?')
}
