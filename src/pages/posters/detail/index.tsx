/*
 * Shows one poster with its text and lets the user save the picture or copy the words. The id of
 * the route goes into the request, and the content is rendered from the poster in the answer,
 * while an empty answer ends in a "no posters" notice. A long press on the picture and the button
 * at the bottom share one save action.
 */
import {getPostersDetail} from '@/api/posters'
import type {Poster} from '@/api/posters'
import {Answered} from '@/components/common/answered'
import {AutoHeightImage} from '@/components/common/auto-height-image'
import {BottomBar} from '@/components/common/bottom-bar'
import {Copyable} from '@/components/common/copyable'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {savePictures} from '@/components/share/save'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendOnce} from '@/hooks/use-send-once'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {PICTURE, styles} from './style'

/**
 * Declaration merging adds this page to the shared RouteParams, which is how
 * useRouteParams<'PostersDetail'> knows the type of the id.
 */
declare module '@/services/navigation/types' {
  interface RouteParams {
    PostersDetail: {id: number | string}
  }
}

export default function PostersDetail() {
  const {id = ''} = useRouteParams<'PostersDetail'>()
  const poster = useAnswer(getPostersDetail, {id})
  return (
    <PageContainer title={t('common.postersDetail.title')} style={styles.page} headerStyle={styles.page}>
      <Answered answer={poster} empty={<NoData text={t('common.posters.noPosters')} />}>
        {(shown) => <Content {...shown} />}
      </Answered>
    </PageContainer>
  )
}

function Content({posterUrl, shareContent}: Poster) {
  // Both fields of a poster may be missing. The picture's address and the text to copy then fall
  // back to an empty string, while the visible text stays blank.
  const uri = posterUrl ?? ''
  // Both gestures call this one function, so the button also shows as busy during a save that a
  // long press began.
  const [save, isSaving] = useSendOnce(() => savePictures([uri], t('item.share.alreadyDownload')))
  return (
    <>
      <Sections contentContainerStyle={styles.body}>
        <Touchable role="img" aria-label={t('common.postersDetail.title')} onLongPress={save}>
          <AutoHeightImage source={{uri}} {...PICTURE} />
        </Touchable>
        <Text style={styles.label}>{t('common.postersDetail.shareTitle')}</Text>
        <Text selectable style={styles.words}>
          {shareContent}
        </Text>
      </Sections>
      <BottomBar>
        <Copyable text={shareContent ?? ''} style={[styles.button, styles.plain]}>
          <Text style={[styles.buttonText, styles.plainText]}>{t('common.postersDetail.copy')}</Text>
        </Copyable>
        <Touchable aria-busy={isSaving} style={styles.button} onPress={save}>
          <Text style={styles.buttonText}>{t('common.postersDetail.save')}</Text>
        </Touchable>
      </BottomBar>
    </>
  )
}
