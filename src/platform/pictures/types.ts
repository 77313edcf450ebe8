export interface PickOptions {
  /** The default is 1. */
  limit?: number
  /** From 0 to 1, the default. */
  quality?: number
  /** A larger photo is made smaller until it fits. GIFs and videos stay as they are. */
  maxBytes?: number
  /** The default is "photo". */
  media?: 'photo' | 'video' | 'mixed'
}

export interface Picture {
  uri: string
  fileName: string
  type: string
  /** In bytes. */
  fileSize: number
  width: number
  height: number
}

export type PictureSource = 'album' | 'camera'

/** A closed album or camera rejects with the reason "cancelled", and a file that is no picture with "failed". */
export interface Pictures {
  pick(options?: PickOptions): Promise<Picture[]>
  take(options?: Omit<PickOptions, 'limit'>): Promise<Picture>
  /**
   * For buttons that wait for the pictures. It resolves when the wait begins, with the function that gets them: on a phone
   * at once, and in a browser when something was chosen. If a browser doesn't tell that the album was closed, this never
   * resolves, and neither do `pick` and `take`.
   */
  open(source: PictureSource, options: PickOptions): Promise<() => Promise<Picture[]>>
  /** For forms: `form.append('file', await pictures.toFormPart({uri, name, type}))`. */
  toFormPart(file: {uri: string; name: string; type: string}): Promise<Blob>
}

/** A picture in memory. */
export interface Drawing {
  shrink(factor: number): Promise<void>
  save(type: 'image/jpeg' | 'image/png', quality: number): Promise<Omit<Picture, 'fileName'>>
  isTransparent(): Promise<boolean>
  release(): void
}

/** Draws a picture upright, and with no side longer than `maxSide`. A file that is no picture rejects. */
export type Draw = (uri: string, maxSide: number) => Promise<Drawing>
