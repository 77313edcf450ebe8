import {Hono} from 'hono'
import {newId} from './service'

const MOST = 200 // files in memory; the oldest go first

const files = new Map<string, File>()

/** Keeps what the app sends, and gives the address under which it can be seen. */
export function keepUpload(file: File) {
  const name = `${newId()}${/\.\w+$/.exec(file.name)?.[0] ?? ''}`
  files.set(name, file)
  if (files.size > MOST) files.delete(files.keys().next().value!)
  return `/sandbox/uploads/${encodeURIComponent(name)}`
}

export const uploads = new Hono().get('/:name', (c) => {
  const file = files.get(c.req.param('name'))
  if (!file) return c.notFound()
  // What a visitor has sent must not run as a page of the app.
  const headers = {'Content-Type': file.type, 'Content-Security-Policy': 'sandbox', 'X-Content-Type-Options': 'nosniff'}
  return new Response(file.stream(), {headers})
})
