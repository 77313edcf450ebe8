import {Hono} from 'hono'
import {newId} from './service'

const MAX_FILES = 200 // The files are kept in memory. The oldest go first.

const files = new Map<string, {type: string; bytes: Buffer<ArrayBuffer>}>()

export async function keepUpload(file: File) {
  const name = `${newId()}${/\.\w+$/.exec(file.name)?.[0] ?? ''}`
  files.set(name, {type: file.type, bytes: Buffer.from(await file.arrayBuffer())})
  if (files.size > MAX_FILES) files.delete(files.keys().next().value!)
  return `/sandbox/uploads/${encodeURIComponent(name)}`
}

/** An SVG can't load other files, so it needs the picture itself. */
export function uploadAsDataUri(url: string) {
  const file = files.get(/\/sandbox\/uploads\/([^?]+)/.exec(url)?.[1] ?? '')
  return file && `data:${file.type};base64,${file.bytes.toString('base64')}`
}

export const uploads = new Hono().get('/:name', (c) => {
  const file = files.get(c.req.param('name'))
  if (!file) return c.notFound()
  // An uploaded file must not run as a page of the app.
  const headers = {'Content-Type': file.type, 'Content-Security-Policy': 'sandbox', 'X-Content-Type-Options': 'nosniff'}
  return new Response(file.bytes, {headers})
})
