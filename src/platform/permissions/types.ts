export type Permission = 'camera' | 'location' | 'storage' // "storage" is for adding pictures to the album.

export interface Permissions {
  isGranted(permission: Permission): Promise<boolean>
  request(permission: Permission): Promise<boolean>
}
