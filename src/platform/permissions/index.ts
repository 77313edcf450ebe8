/*
 * Asks for a phone's permissions through the Expo package that uses each of them. `ask` loads that
 * package on demand, calls its `get` or `request`, and passes on only whether the permission is
 * granted.
 */
import {withReason} from '../error'
import type {Permission, Permissions} from './types'

interface Gate {
  get(): Promise<{granted: boolean}>
  request(): Promise<{granted: boolean}>
}

// Each permission is asked for by the package that uses it. That package knows what each version of Android and iOS
// needs.
const gates: Record<Permission, () => Promise<Gate>> = {
  async camera() {
    const {Camera} = await import('expo-camera')
    return {get: Camera.getCameraPermissionsAsync, request: Camera.requestCameraPermissionsAsync}
  },
  async location() {
    const location = await import('expo-location')
    return {get: location.getForegroundPermissionsAsync, request: location.requestForegroundPermissionsAsync}
  },
  async storage() {
    const library = await import('expo-media-library')
    // `true` limits the question to adding pictures. Without it the person would be asked for
    // access to the whole album.
    return {get: () => library.getPermissionsAsync(true), request: () => library.requestPermissionsAsync(true)}
  },
}

async function ask(permission: Permission, how: keyof Gate) {
  // Loading and asking are wrapped separately, so that only a package that can't be loaded gets
  // the reason "unavailable" here.
  const gate = await withReason(gates[permission](), 'unavailable')
  return (await withReason(gate[how]())).granted
}

export const permissions: Permissions = {
  isGranted: (permission) => ask(permission, 'get'),
  request: (permission) => ask(permission, 'request'),
}
