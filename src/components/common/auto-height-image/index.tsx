import {useEffect, useState} from 'react'
import {CommonImage} from '@/components/common/image'
import type {ImageProps} from '@/kit/image'
import {getBoxSize} from '@/utils/style'

interface Props extends ImageProps {
  source: {uri: string}
  width?: number
  /** The height until the picture has loaded. */
  height?: number
  size?: number
  afterSetHeight?: () => void
}

const SIZE = 96

/**
 * Height ÷ width of each picture that has loaded, by address. A picture has its height at once when it is shown again.
 */
const ratios = new Map<string, number>()

/** A picture of a fixed width whose height follows its proportions. Only the size is taken from `style`. */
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
