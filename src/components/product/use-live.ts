/*
 * Asks for a link to a live room and opens it. A failed request, an unusable link and a link that
 * can't be opened all end in the same toast.
 */
import {postApiWechatURLScheme} from '@/api/distribute/sharing'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {links} from '@/platform/links'
import {useAppConfig} from '@/services/common-data'
import {t} from '@/services/intl'

const LIVE_ROOMS = 'package/pages/live-list/index'

/** Live rooms are in the mall's mini program, which opens in another app. */
export function useLive() {
  const {urLSchemeEnv} = useAppConfig()
  const [toWxLiveRoom, , isStillShown] = useSendOnce(async (roomId?: string | number | null) => {
    if (!roomId) return Toast.info(t('live.room.unnumbered'))
    try {
      const query = {path: LIVE_ROOMS, query: `roomId=${roomId}`, ver: Number(urLSchemeEnv) === 2 ? 3 : 1}
      const link = await postApiWechatURLScheme(query, {quiet: true})
      // The `catch` below takes this error too, so a missing link also shows the toast.
      if (!link?.includes('weixin://')) throw new Error(`No link to a live room: ${link}`)
      // If the user has left the page meanwhile, nothing opens and no toast shows.
      if (await isStillShown()) await links.open(link)
    } catch {
      Toast.info(t('live.room.inMiniProgram'))
    }
  })
  return {toWxLiveRoom}
}
