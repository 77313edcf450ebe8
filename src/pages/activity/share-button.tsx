/*
 * Shows a header button that shares a designed page. A press first asks the backend for a code to
 * scan and then opens the share dialog with that code, a web link and a mini program path, which
 * all lead to the same path, scope and host.
 */
import {getShareItemSunCode} from '@/api/item/product'
import {HeaderButton} from '@/components/common/header/header-button'
import {SHARE_KIND, useOpenShareModal} from '@/components/share'
import {useSendOnce} from '@/hooks/use-send-once'
import {Loading} from '@/kit/loading'
import {useEnv} from '@/services/environment'
import {t} from '@/services/intl'
import {getPathOf} from '@/services/links'
import {SHARE_PATH} from './use-target'
import type {Target} from './use-target'

interface Props {
  target: Target
  /** The host of the design site. The link carries it, so that whoever receives the link finds the page. */
  host: string | undefined
  title: string
  picture: string
}

export function ShareButton({target, host: dh, title, picture}: Props) {
  const {url} = useEnv()
  const {openShareModal} = useOpenShareModal()
  const [share, isBusy] = useSendOnce(async () => {
    const {path, scope: sc} = target
    // `useTarget` reads these three keys back after a scan, so both places must use the same
    // names. `JSON.stringify` leaves out an undefined host, and the reader then falls back to the
    // link's own `dh`.
    const activityParam = JSON.stringify({sc, path, dh})
    const code = await getShareItemSunCode({sharePath: SHARE_PATH, activityParam, shareSource: 'NORMAL_SHARE'})
    openShareModal({
      type: SHARE_KIND.SHOP,
      shareInfo: {
        title,
        content: '',
        image: picture,
        url: url + getPathOf('Activity', {path, sc, dh}),
        isSunCode: true,
        wxPath: `${SHARE_PATH}?path=${path}&sc=${sc}&dh=${dh}`,
        qrUrl: code?.sunCodeUrl,
      },
    })
  })
  return (
    <>
      <HeaderButton icon="share" label={t('trade.itemDetail.header.share')} onPress={() => share()} />
      <Loading toast visible={isBusy} />
    </>
  )
}
