import {getWXUserId} from '@/api/distribute/child-care'
import {INSURANCE_AUTHORISATION} from '@/constants/environments'
import type {AppShown, MiniProgramHost} from '@/platform/mini-program-host'
import {storage} from '@/platform/storage'
import type {StoredKey} from '@/platform/storage/keys'

type Target = Parameters<MiniProgramHost['navigateToMiniProgram']>[0]
type Note = [key: StoredKey, text: string]

/**
 * Opens another mini program, and answers when the person is back, whichever way. The phone may end this one meanwhile:
 * then the page finds the note in the storage, under that key.
 */
export async function visit(host: MiniProgramHost, target: Target, note?: Note) {
  let stop = () => {}
  const back = new Promise<AppShown>((resolve) => (stop = host.onAppShow(resolve)))
  try {
    await host.navigateToMiniProgram(target)
    if (note) await storage.set(...note) // the other one shows by now
    return await back
  } finally {
    stop()
  }
}

/**
 * Where the buyer lets the shop ask their insurance. Answers with the proof of it, or with nothing: they have refused, or
 * closed it.
 */
export const askPermission = async (
  host: MiniProgramHost,
  path: string,
  envVersion: Target['envVersion'],
  note?: Note,
) => authCodeIn(await visit(host, {appId: INSURANCE_AUTHORISATION, path, envVersion}, note))

export function authCodeIn({referrerInfo}: AppShown) {
  const told = referrerInfo?.extraData as {retCode?: number; authCode?: string} | undefined
  return told?.retCode === 0 ? (told.authCode ?? '') : undefined
}

/** Who the person is to WeChat. */
export async function getOpenId(host: MiniProgramHost) {
  return (await getWXUserId({code: await host.login()}))?.openId
}
