export interface Files {
  /**
   * Downloads the address into a new file in the caches folder. Any status but 200 to 299 leaves no file and no `path`.
   */
  download(url: string): Promise<{status: number; path?: string}>
  /** The address under which an image component can show the file. Null if the system has emptied the folder. */
  getUri(path: string): Promise<string | null>
  getMd5(path: string): Promise<string>
  remove(path: string): Promise<void>
  /**
   * Adds the picture at this address to the phone's album. If the person refuses access, it rejects with the reason
   * "denied".
   */
  saveToAlbum(url: string): Promise<void>
  /** The size of all downloaded files, in bytes. */
  getSize(): Promise<number>
  clear(): Promise<void>
}

/** Where downloaded files are kept: in the phone's caches folder, or in the browser's cache. */
export interface Disk extends Omit<Files, 'download' | 'saveToAlbum'> {
  /** Returns the new file's path. */
  write(name: string, content: ArrayBuffer, type: string): Promise<string>
  addToAlbum(path: string): Promise<void>
}
