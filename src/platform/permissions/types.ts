export type Permission = 'camera' | 'location' | 'storage' // "storage" is for adding pictures to the album.

export interface Permissions {
  isGranted(permission: Permission): Promise<boolean>
  /** Asks the person, unless they have answered before. Returns whether the permission is granted. */
  request(permission: Permission): Promise<boolean>
}
