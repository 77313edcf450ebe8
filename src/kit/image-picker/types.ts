export interface GridFile {
  url: string
  /** The same picture in a small size, for its tile. */
  thumbnail?: string
  /** Missing for pictures that are stored already. */
  status?: 'uploading' | 'failed'
}
