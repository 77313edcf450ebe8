/*
 * Draws a poster for each picture of an item and remembers by index which ones are chosen and
 * which have their code hidden. The list is put together anew on each render from the pictures,
 * the drawn posters and `choices`, so these three must agree on the index.
 */
import {useState} from 'react'
import type {ShareMaterial} from '@/api/distribute/sharing'
import {useAnswer} from '@/hooks/use-answer'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {drawPosters} from './draw-posters'
import type {SharedItem} from './draw-posters'

interface Choice {
  isChosen?: boolean
  hasNoCode?: boolean
  /** The poster without a code, if it has been drawn already. */
  plain?: string
}

export function usePosters(item: SharedItem, {images, sunCodeUrl}: ShareMaterial) {
  const pictures = images?.map(({imageUrl}) => imageUrl) ?? []
  const answer = useAnswer(pictures.length ? drawPosters : null, {item, sunCodeUrl, pictures}, {once: true})
  const [choices, setChoices] = useState<Record<number, Choice>>({})
  const posters = pictures.map((picture, index) => {
    const {isChosen = false, hasNoCode = false, plain} = choices[index] ?? {}
    // `url` is empty until the wanted version exists.
    return {picture, isChosen, hasNoCode, plain, url: (hasNoCode ? plain : answer.data?.[index]) ?? ''}
  })
  // Merges into the newest state, so a picture chosen while `switchCode` is still drawing stays
  // chosen.
  const changeChoice = (index: number, change: Choice) =>
    setChoices((now) => ({...now, [index]: {...now[index], ...change}}))

  const [switchCode, isSwitching] = useSendOnce(async (index: number) => {
    const {picture, hasNoCode, plain} = posters[index]!
    // The plain poster is drawn at the first hiding and kept. Showing the code again needs no
    // drawing, since `plain` is set by then. If drawing throws, the choice stays as it was.
    const [drawn] = plain ? [plain] : await drawPosters({item, sunCodeUrl, pictures: [picture], hasNoCode: true})
    changeChoice(index, {hasNoCode: !hasNoCode, plain: drawn})
    Toast.info(t(hasNoCode ? 'distribution.share.codeShown' : 'distribution.share.codeHidden'))
  })

  // `chosen` follows the order of the pictures, not that of the presses.
  return {
    posters,
    chosen: posters.filter(({isChosen}) => isChosen).map(({url}) => url),
    choose: (index: number) => changeChoice(index, {isChosen: !posters[index]?.isChosen}),
    switchCode,
    isSwitching,
    isPending: answer.isPending,
    isFailed: answer.isError && !answer.data,
    error: answer.error,
    retry: answer.refetch,
  }
}

export type Posters = ReturnType<typeof usePosters>
