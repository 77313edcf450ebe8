export interface GridFile {
  url: string
  /** Of a picture that is not stored yet. */
  status?: 'uploading' | 'failed'
}
