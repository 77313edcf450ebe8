export interface Files {
  download(url: string): Promise<{status: number; path?: string}>
  /** An address for image components. Null if the system has emptied the folder. */
  getUri(path: string): Promise<string | null>
  getMd5(path: string): Promise<string>
  remove(path: string): Promise<void>
  /** If the person refuses access to the album, it rejects with the reason "denied". */
  saveToAlbum(url: string): Promise<void>
  /** In bytes. */
  getSize(): Promise<number>
  clear(): Promise<void>
}

export interface Disk extends Omit<Files, 'download' | 'saveToAlbum'> {
  write(name: string, content: ArrayBuffer, type: string): Promise<string>
  addToAlbum(path: string): Promise<void>
}
