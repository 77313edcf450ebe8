import {randomUUID} from 'node:crypto'
import {findKey} from 'es-toolkit/object/findKey'
import {Hono} from 'hono'
import {fail, type Call} from './service'

const MAX_FILES = 200 // The files are kept in memory. The oldest go first.

/** What the app sends. The first bytes tell the type, because a sender can claim any. */
const BEGINNINGS: Record<string, RegExp> = {
  'image/jpeg': /^\xFF\xD8\xFF/,
  'image/png': /^\x89PNG/,
  'image/gif': /^GIF8/,
  'video/mp4': /^.{4}ftyp(iso|mp4|avc|M4V)/s,
}

/** The keys are paths. */
const files = new Map<string, {type: string; bytes: Buffer<ArrayBuffer>}>()

export async function keepUpload(file: File) {
  const bytes = Buffer.from(await file.arrayBuffer())
  const beginning = bytes.toString('latin1', 0, 12)
  const type = findKey(BEGINNINGS, (pattern) => pattern.test(beginning))
  if (!type) fail('file.type', '只能上传照片和视频', 415)
  const path = `/sandbox/uploads/${randomUUID()}.${type.split('/')[1]}`
  files.set(path, {type, bytes})
  if (files.size > MAX_FILES) files.delete(files.keys().next().value!)
  return path
}

/**
 * Returns the path of a picture that a user posts. It must be an upload, a picture of the sandbox, or one of `present`.
 * An SVG from another site could freeze the phones of everybody who sees it.
 */
export function postedPicture({origin}: Call<unknown>, url: string, present: string[] = []) {
  const {host, pathname} = new URL(url, origin)
  const path = host === new URL(origin).host ? pathname : url
  if (files.has(path) || path.startsWith('/sandbox/pictures/') || present.includes(path)) return path
  return fail('picture.foreign', '有图片无法使用，请删除后重新上传')
}

/** An SVG can't load other files, so it needs the picture itself. */
export function uploadAsDataUri(url: string) {
  const file = files.get(/\/sandbox\/uploads\/[^?]+/.exec(url)?.[0] ?? '')
  return file && `data:${file.type};base64,${file.bytes.toString('base64')}`
}

export const uploads = new Hono().get('/:name', (c) => {
  const file = files.get(c.req.path)
  if (!file) return c.notFound()
  // An uploaded file must not run as a page of the app.
  const headers = {'Content-Type': file.type, 'Content-Security-Policy': 'sandbox', 'X-Content-Type-Options': 'nosniff'}
  return new Response(file.bytes, {headers})
})
