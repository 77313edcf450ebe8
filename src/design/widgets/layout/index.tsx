/*
 * Cuts a block of fixed height into bands, and each band into pictures. Proportion texts become
 * lists of shares, which divide the height among rows or the width among columns; each band then
 * divides its other direction by its own shares. Widths are left to flex, while heights are worked
 * out as numbers, because the pictures are given them as a prop.
 */
import {sum} from 'es-toolkit/math/sum'
import {View} from 'react-native'
import {PressablePicture} from '@/design/blocks/picture'
import type {LinkedPicture} from '@/design/blocks/picture'
import {listOf, positiveOr} from '@/design/blocks/settings'
import type {Numeric} from '@/design/blocks/settings'
import type {DesignWidgetProps, GotoPage} from '@/design/engine/types'
import {scaleSize} from '@/utils/scale'

interface Band {
  /** The shares of the band's pictures, such as "1:2". */
  proportion?: string
  images?: LinkedPicture[]
}

interface Settings {
  height: Numeric
  /** "x" makes rows, and anything else columns. */
  structure: string
  data: {proportion?: string; children?: Band[]}
}

/**
 * "1:2" gives [1, 2] and "1:x" gives [1, 0]. A missing proportion gives an empty list, so callers
 * must expect a share to be undefined.
 */
const sharesOf = (proportion?: string) =>
  proportion ? Array.from(String(proportion).split(':'), (share) => parseInt(share, 10) || 0) : []

/**
 * A length of 300 with the shares [1, 2] gives 100 and 200. A missing share, or shares that add up
 * to 0, lead to NaN, which `|| 0` turns into 0.
 */
const partOf = (length: number, shares: number[], index: number) => (length / sum(shares)) * shares[index] || 0

/** A mosaic of pictures: a block that is cut into rows or columns, which are cut into pictures. */
export default function DesignLayout({designContext, gotoPage}: DesignWidgetProps<Settings>) {
  const {structure = 'x', data} = designContext
  const height = scaleSize(positiveOr(designContext.height, 200))
  const shares = sharesOf(data?.proportion)
  const bands = listOf(data?.children)

  // Rows without a share are dropped, so a missing proportion draws no rows at all. Columns are
  // all kept.
  if (structure === 'x') {
    return (
      <View style={{height}}>
        {bands.slice(0, shares.length).map((band, index) => (
          <Row key={index} {...{band, gotoPage}} share={shares[index]} height={partOf(height, shares, index)} />
        ))}
      </View>
    )
  }
  return (
    <View style={{flexDirection: 'row', height}}>
      {bands.map((band, index) => (
        <Column key={index} {...{band, height, gotoPage}} share={shares[index]} />
      ))}
    </View>
  )
}

interface BandProps {
  band: Band
  share?: number
  height: number
  gotoPage: GotoPage
}

function Row({band, share, height, gotoPage}: BandProps) {
  const shares = sharesOf(band.proportion)
  return (
    <View style={{flexDirection: 'row', flexGrow: share, height}}>
      {listOf(band.images).map((picture, index) => (
        <PressablePicture key={index} {...{picture, height, gotoPage}} style={{flex: shares[index] || 1}} />
      ))}
    </View>
  )
}

/**
 * A picture without a share starts at height 0 and grows by 1, so a column without a proportion is
 * split evenly. The picture itself is then told the height of the whole column instead of 0.
 */
function Column({band, share, height, gotoPage}: BandProps) {
  const shares = sharesOf(band.proportion)
  return (
    <View style={{flex: share}}>
      {listOf(band.images).map((picture, index) => {
        const own = partOf(height, shares, index)
        const style = {flexGrow: shares[index] || 1, height: own}
        return <PressablePicture key={index} {...{picture, gotoPage, style}} height={own || height} />
      })}
    </View>
  )
}
