import {useEffect, useState} from 'react'
import {CommonImage} from '@/components/common/image'
import type {ImageProps} from '@/kit/image'
import {getBoxSize} from '@/utils/style'

interface Props extends ImageProps {
  source: {uri: string}
  width?: number
  /** Until the picture has come. */
  height?: number
  size?: number
  /** The picture has its height now, or another one. */
  afterSetHeight?: () => void
}

const SIZE = 96

/** Height ÷ width of the pictures that were shown. */
const ratios = new Map<string, number>()

/** A picture of a given width that is as high as it needs to be. Its style only gives its size. */
export function AutoHeightImage({source, width, height, size, style, ...rest}: Props) {
  const {afterSetHeight, onLoad, ...props} = rest
  const box = getBoxSize({width, height, size, style}, SIZE, SIZE)
  const [loaded, setLoaded] = useState({uri: '', ratio: 0})
  const ratio = loaded.uri === source.uri ? loaded.ratio : ratios.get(source.uri)
  const shownHeight = ratio ? Number(box.width) * ratio : Number(box.height)

  useEffect(() => {
    if (ratio) afterSetHeight?.()
  }, [shownHeight, !ratio])

  return (
    <CommonImage
      {...props}
      source={source}
      style={{width: box.width, height: shownHeight}}
      onLoad={(event) => {
        const measured = event.source.height / event.source.width
        ratios.set(source.uri, measured)
        setLoaded({uri: source.uri, ratio: measured})
        onLoad?.(event)
      }}
    />
  )
}
