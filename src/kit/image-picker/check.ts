const PHOTOS = ['jpg', 'jpeg', 'bmp', 'png', 'gif']
const VIDEOS = ['mp4']

export type MediaType = 'photo' | 'video'

const typesOf = (mediaType?: MediaType) => {
  if (mediaType === 'photo') return PHOTOS
  return mediaType === 'video' ? VIDEOS : [...PHOTOS, ...VIDEOS]
}

/** `limit` is in megabytes. */
export const checkFileSize = (bytes: number, limit: number) => Math.ceil(bytes / 1024) <= limit * 1024

/** `fileTypes` are extensions in lower case. Without them `mediaType` decides. */
export function checkFileTypes(name: string, fileTypes?: readonly string[], mediaType?: MediaType) {
  const extension = name.slice(name.lastIndexOf('.') + 1).toLowerCase()
  // Both extensions mean the same format. A compressed photo is called "jpg" even where the caller only allows "jpeg".
  const allowed = (fileTypes ?? typesOf(mediaType)).map((type) => (type === 'jpeg' ? 'jpg' : type))
  return extension === 'unknown' || allowed.includes(extension === 'jpeg' ? 'jpg' : extension)
}
