/*
 * Joins the preview and the panel of apps around one poster, which is requested for the given
 * kind. The mode chosen in the card is kept here, because it also decides what the panel offers
 * and what is sent. A press on an app closes the sheet and leaves the outcome to `send`.
 */
import {useState} from 'react'
import {Toast} from '@/kit/toast'
import {useAnswer} from '@/hooks/use-answer'
import {useEnv} from '@/services/environment'
import {t} from '@/services/intl'
import {ShareCard} from './card'
import type {Channel} from './channels'
import {contentOf} from './content'
import type {ShareMode} from './content'
import {CopyLink, SharePanel} from './panel'
import {SERVICE_MAP} from './posters'
import {SavePosterEntry} from './save-poster'
import {send} from './send'
import type {ShareProps} from './vocabulary'

export default function ShareSheet({
  shareInfo,
  type = 'origin',
  options,
  from,
  onClose,
}: ShareProps & {onClose: () => void}) {
  const isProduction = useEnv().envName === 'prod'
  const [mode, setMode] = useState<ShareMode>('poster')
  const answer = useAnswer(SERVICE_MAP[type], shareInfo, {once: true})
  // Of a list only the first poster counts. Without data the address is empty, which `share` and
  // `SavePosterEntry` take as "not ready".
  const posterUrl = (Array.isArray(answer.data) ? answer.data[0] : answer.data?.url) ?? ''

  function share({channel, app}: Channel) {
    // Only a poster has to wait for its picture; a card can be sent without it.
    if (mode === 'poster' && !posterUrl) return Toast.info(t('distribution.shareSheet.posterLoading'), 1)
    onClose()
    void send(contentOf(shareInfo, {mode, posterUrl, channel, isProduction}), t(app))
  }

  const poster = {url: posterUrl, isFailed: answer.isError, error: answer.error, retry: answer.refetch}
  return (
    <>
      <ShareCard {...{shareInfo, type, options, from, poster, mode}} onModeChange={setMode} />
      <SharePanel
        mode={mode}
        onPress={share}
        withoutApps={
          <>
            {mode === 'poster' && <SavePosterEntry url={posterUrl} />}
            {!!shareInfo.url && <CopyLink link={shareInfo.url} />}
          </>
        }
      />
    </>
  )
}
