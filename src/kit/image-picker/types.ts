export interface GridFile {
  url: string
  thumbnail?: string
  /** Missing for pictures that are stored already. */
  status?: 'uploading' | 'failed'
}
