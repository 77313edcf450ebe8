export interface Release {
  /**
   * Finds out whether the site has a newer release than the one that runs here. Call this when a file can't be loaded:
   * the files of an old release are gone.
   */
  check(): Promise<void>
  /** What `check` has found. */
  isOutdated(): boolean
  /** If there is a newer release, this loads it at the current address, and answers true. */
  update(): boolean
}
