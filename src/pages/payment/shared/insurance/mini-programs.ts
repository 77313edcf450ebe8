import {getWXUserId} from '@/api/distribute/child-care'
import {INSURANCE_AUTHORISATION} from '@/constants/environments'
import type {AppShown, MiniProgramHost} from '@/platform/mini-program-host'
import {storage} from '@/platform/storage'
import type {StoredKey} from '@/platform/storage/keys'

type Target = Parameters<MiniProgramHost['navigateToMiniProgram']>[0]
type Note = [key: StoredKey, text: string]

/**
 * Opens another mini program, and resolves when the person returns. If the phone ends this mini program in the
 * meantime, the page finds `note` in the storage when it opens again.
 */
export async function visitMiniProgram(host: MiniProgramHost, target: Target, note?: Note) {
  let stop = () => {}
  const back = new Promise<AppShown>((resolve) => (stop = host.onAppShow(resolve)))
  try {
    await host.navigateToMiniProgram(target)
    if (note) await storage.set(...note) // The other mini program is already open.
    return await back
  } finally {
    stop()
  }
}

/**
 * Opens the mini program in which the buyer allows the shop to ask their insurance. Returns the code that proves it, or
 * undefined if the buyer refuses or closes the mini program.
 */
export const askPermission = async (
  host: MiniProgramHost,
  path: string,
  envVersion: Target['envVersion'],
  note?: Note,
) => authCodeIn(await visitMiniProgram(host, {appId: INSURANCE_AUTHORISATION, path, envVersion}, note))

export function authCodeIn({referrerInfo}: AppShown) {
  const told = referrerInfo?.extraData as {retCode?: number; authCode?: string} | undefined
  return told?.retCode === 0 ? (told.authCode ?? '') : undefined
}

/** The person's id in WeChat. */
export async function getOpenId(host: MiniProgramHost) {
  return (await getWXUserId({code: await host.login()}))?.openId
}
