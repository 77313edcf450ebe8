export interface GridFile {
  url: string
  /** The same picture, small enough for its tile. */
  thumbnail?: string
  /** Of a picture that is not stored yet. */
  status?: 'uploading' | 'failed'
}
