export interface PickOptions {
  /** How many pictures the person may choose at most. The default is 1. */
  limit?: number
  /** The quality of photos, from 0 to 1. The default is 1. */
  quality?: number
  /** The default is "photo". */
  media?: 'photo' | 'video' | 'mixed'
}

export interface Picture {
  uri: string
  fileName: string
  /** The MIME type. */
  type: string
  /** In bytes. */
  fileSize: number
  /** The size of the file that the person chose, in bytes. */
  originalFileSize: number
  width: number
  height: number
}

/**
 * If the person closes the album or the camera, it rejects with the reason "cancelled". A file that is no picture
 * rejects with "failed".
 */
export interface Pictures {
  pick(options?: PickOptions): Promise<Picture[]>
  take(options?: Omit<PickOptions, 'limit'>): Promise<Picture>
  /** Prepares a file for a form: `form.append('file', await pictures.toFormPart({uri, name, type}))`. */
  toFormPart(file: {uri: string; name: string; type: string}): Promise<Blob>
}
