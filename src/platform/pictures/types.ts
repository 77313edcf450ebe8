export interface PickOptions {
  /** The default is 1. */
  limit?: number
  /** From 0 to 1, the default. */
  quality?: number
  /** The default is "photo". */
  media?: 'photo' | 'video' | 'mixed'
}

export interface Picture {
  uri: string
  fileName: string
  type: string
  /** In bytes. */
  fileSize: number
  originalFileSize: number
  width: number
  height: number
}

/** A closed album or camera rejects with the reason "cancelled", and a file that is no picture with "failed". */
export interface Pictures {
  pick(options?: PickOptions): Promise<Picture[]>
  take(options?: Omit<PickOptions, 'limit'>): Promise<Picture>
  /** For forms: `form.append('file', await pictures.toFormPart({uri, name, type}))`. */
  toFormPart(file: {uri: string; name: string; type: string}): Promise<Blob>
}
