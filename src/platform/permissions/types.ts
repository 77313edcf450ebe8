export type Permission = 'camera' | 'location' | 'storage' // to add pictures to the album

export interface Permissions {
  isGranted(permission: Permission): Promise<boolean>
  /** Asks the person, unless the answer stands already. True: granted. */
  request(permission: Permission): Promise<boolean>
}
