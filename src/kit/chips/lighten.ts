import {processColor} from 'react-native'

/** The colour with its lightness multiplied. Hue and saturation stay. */
export function lighten(color: string, factor: number) {
  const argb = Number(processColor(color))
  const channels = [16, 8, 0].map((shift) => ((argb >> shift) & 255) / 255)
  const lightness = (Math.max(...channels) + Math.min(...channels)) / 2
  const lighter = Math.min(lightness * factor, 1)
  // How far the channels may lie apart at a lightness.
  const spread = (at: number) => 1 - Math.abs(2 * at - 1)
  const scale = spread(lighter) / spread(lightness)
  const [red, green, blue] = channels.map((channel) =>
    Math.round(255 * (lighter + ((channel - lightness) * scale || 0))),
  )
  return `rgb(${red}, ${green}, ${blue})`
}
