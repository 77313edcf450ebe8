export interface PickOptions {
  /** How many the person may choose at most: 1 unless given. */
  limit?: number
  /** How well photos are kept, from 0 to 1: 1 unless given. */
  quality?: number
  /** "photo" unless given. */
  media?: 'photo' | 'video' | 'mixed'
}

export interface Picture {
  uri: string
  fileName: string
  /** The MIME type. */
  type: string
  /** In bytes. */
  fileSize: number
  /** In bytes, as it was chosen. */
  originalFileSize: number
  width: number
  height: number
}

/** Closing the album or the camera rejects with the reason "cancelled", a file that is no picture with "failed". */
export interface Pictures {
  pick(options?: PickOptions): Promise<Picture[]>
  take(options?: Omit<PickOptions, 'limit'>): Promise<Picture>
  /** What a multipart form takes for a file: `form.append('file', await pictures.toFormPart({uri, name, type}))`. */
  toFormPart(file: {uri: string; name: string; type: string}): Promise<Blob>
}
