/*
 * Lets a distributor choose posters and texts, then opens the sheet that shares them. The chosen
 * posters are kept by usePosters and the chosen texts here, and a press on the button brings both
 * together. The texts must be on the clipboard before the sheet opens, because the sheet sends
 * pictures only.
 */
import {useState} from 'react'
import {getApiDistributeConfigDetail} from '@/api/distribute/distributor'
import type {ShareMaterial} from '@/api/distribute/sharing'
import {askUntilAnswered} from '@/api/request'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {Section, Sections} from '@/components/common/section'
import {useShareLayer} from '@/components/share/use-share-layer'
import {DISTRIBUTE_MODE_MAP} from '@/constants/distribution'
import {useAnswer} from '@/hooks/use-answer'
import {useSendOnce} from '@/hooks/use-send-once'
import {useSheet} from '@/hooks/use-sheet'
import {Toast} from '@/kit/toast'
import {copyText} from '@/platform/clipboard'
import {t} from '@/services/intl'
import type {SharedItem} from './draw-posters'
import {PictureSheet} from './picture-sheet'
import {Pictures} from './pictures'
import {TextsSheet} from './texts-sheet'
import {usePosters} from './use-posters'

interface Props {
  item: SharedItem
  material: ShareMaterial
}

// The item can be shared without it.
const getConfig = () => askUntilAnswered(() => getApiDistributeConfigDetail())

/** Chooses posters, texts or both. Other apps take pictures without words, so the texts are copied to the clipboard. */
export function MaterialChoice({item, material}: Props) {
  const posters = usePosters(item, material)
  const {chosen: pictures} = posters
  const texts = material.texts ?? []
  const [chosenIds, setChosenIds] = useState<number[]>([])
  // The sheet for the texts isn't mounted while key is 0. When key changes, React mounts a new
  // one.
  const {key, open: openTexts, ...textsSheet} = useSheet()
  const {open} = useShareLayer()
  // Sharing doesn't wait for this. Until it is answered, config is undefined and the cart doesn't
  // count as excluded.
  const {data: config} = useAnswer(getConfig, undefined, {once: true})
  // Only an order from the item's page names the distributor whose link has led there.
  const isCartExcluded = config?.rewardMode === DISTRIBUTE_MODE_MAP.shareLink

  const [share, isSharing, isStillShown] = useSendOnce(async () => {
    // The button is disabled only while posters are pending, so a press during a switch gets this
    // far and is dropped here.
    if (posters.isPending || posters.isSwitching) return
    // The texts keep the material's order, not that of choosing: the ids [3, 1] give text 1 before
    // text 3.
    const words = texts.filter(({id}) => chosenIds.includes(id)).map(({text}) => text)
    if (!words.length && !pictures.length) return Toast.info(t('distribution.share.nothingChosen'))
    // Both outcomes become a boolean, so a failed copy changes the message but doesn't stop the
    // sharing.
    const isCopied = await copyText(words.join('\n')).then(
      () => true,
      () => false,
    )
    if (words.length) {
      Toast.info(t(isCopied ? 'distribution.share.textsCopied' : 'common.copy.failed'), 1)
      // Leaves time to read the message before the sheet covers it. If the page is gone by then,
      // no sheet opens.
      if (!(await isStillShown(1000))) return
    }
    await open(<PictureSheet {...{pictures, words, isCartExcluded}} link={item.qrUrl} />)
  })

  return (
    <>
      <Sections>
        <Pictures posters={posters} />
        <Section
          title={t('distribution.share.chooseTexts')}
          extra={chosenIds.length > 0 && t('distribution.share.chosen', {count: chosenIds.length})}
          onTitlePress={openTexts}
        />
      </Sections>
      <BottomBar>
        <BarButton loading={isSharing} disabled={posters.isPending} onPress={share}>
          {t('trade.itemDetail.header.share')}
        </BarButton>
      </BottomBar>
      {key > 0 && <TextsSheet key={key} {...textsSheet} texts={texts} chosenIds={chosenIds} onChoose={setChosenIds} />}
    </>
  )
}
