import type {Channel} from '@/components/share/channels'
import {CopyLink, SharePanel} from '@/components/share/panel'
import {send} from '@/components/share/send'
import {useSendOnce} from '@/hooks/use-send-once'
import {t} from '@/services/intl'
import {linkFor} from './content'
import type {SharedArticle} from './content'

interface Props {
  article: SharedArticle
  onClose: () => void
}

/**
 * The apps to which the link can be sent, and a button that copies it. After a failure the sheet stays open for another
 * try.
 */
export function LinkSheet({article, onClose}: Props) {
  const [share] = useSendOnce(async ({channel, app}: Channel) => {
    if ((await send(linkFor(channel, article), t(app))) === 'taken') onClose()
  })
  return (
    <SharePanel mode="link" onPress={share}>
      <CopyLink link={article.url} />
    </SharePanel>
  )
}
