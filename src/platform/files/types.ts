export interface Files {
  /** Fetches the address into a new file in the caches folder. Only an answer from 200 to 299 leaves one, at `path`. */
  download(url: string): Promise<{status: number; path?: string}>
  /** The address under which a picture view shows the file; null when it is gone: the system may empty the folder. */
  getUri(path: string): Promise<string | null>
  getMd5(path: string): Promise<string>
  remove(path: string): Promise<void>
  /** Adds the picture behind the address to the phone's album. Refused access rejects with the reason "denied". */
  saveToAlbum(url: string): Promise<void>
  /** Of all downloaded files, in bytes. */
  getSize(): Promise<number>
  clear(): Promise<void>
}

/** Where downloaded files lie: the phone's caches folder, or what a browser has in its place. */
export interface Disk extends Omit<Files, 'download' | 'saveToAlbum'> {
  /** Gives the new file's path. */
  write(name: string, content: ArrayBuffer, type: string): Promise<string>
  addToAlbum(path: string): Promise<void>
}
