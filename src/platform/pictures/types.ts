export interface PickOptions {
  /** How many the person may choose at most: 1 unless given. */
  limit?: number
  /** 1, as when it isn't given, leaves pictures as they are. Below that they are made smaller, down to 0. */
  quality?: number
  /** "photo" unless given. */
  media?: 'photo' | 'video' | 'mixed'
}

export interface Picture {
  uri: string
  /** The name that the person knows it by. */
  fileName: string
  /** The MIME type. */
  type: string
  /** In bytes. */
  fileSize: number
  /** In bytes, before it was made smaller. */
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
