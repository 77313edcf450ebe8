import {Hono} from 'hono'
import {newId} from './service'

const MOST = 200 // files in memory; the oldest go first

const files = new Map<string, {type: string; bytes: Buffer<ArrayBuffer>}>()

/** Keeps what the app sends, and gives the address under which it can be seen. */
export async function keepUpload(file: File) {
  const name = `${newId()}${/\.\w+$/.exec(file.name)?.[0] ?? ''}`
  files.set(name, {type: file.type, bytes: Buffer.from(await file.arrayBuffer())})
  if (files.size > MOST) files.delete(files.keys().next().value!)
  return `/sandbox/uploads/${encodeURIComponent(name)}`
}

/** The file itself, for a drawing that shows it: an SVG loads nothing. */
export function uploadAsDataUri(url: string) {
  const file = files.get(/\/sandbox\/uploads\/([^?]+)/.exec(url)?.[1] ?? '')
  return file && `data:${file.type};base64,${file.bytes.toString('base64')}`
}

export const uploads = new Hono().get('/:name', (c) => {
  const file = files.get(c.req.param('name'))
  if (!file) return c.notFound()
  // What a visitor has sent must not run as a page of the app.
  const headers = {'Content-Type': file.type, 'Content-Security-Policy': 'sandbox', 'X-Content-Type-Options': 'nosniff'}
  return new Response(file.bytes, {headers})
})
