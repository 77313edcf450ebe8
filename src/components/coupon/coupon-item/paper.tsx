/*
 * Draws a ticket with a stub, divided by a dashed tear line with a notch at each end. The coloured
 * ground lies behind in three parts: ticket, tear and stub. The contents are siblings placed after
 * it, so they appear on top and can fade separately from it.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {Vector} from '@/platform/vector'
import {styles} from './style'

export type PaperKind = 'normal' | 'apply'

const colours: Record<PaperKind, {ticket: string; stub: string; tear: string}> = {
  normal: {ticket: '#FFFFFF', stub: '#FFECEB', tear: '#E9A59D'},
  apply: {ticket: '#FFFFFF', stub: '#FFF2D9', tear: '#FFC175'},
}

// The paths leave out the notches, so that the background shows through.
const LEFT = 'M0 0H2A6 6 0 0 0 8 6V9H0Z'
/**
 * `LEFT` mirrored at x = 8. Together their arcs cut a half circle of radius 6 out of the upper
 * edge.
 */
const RIGHT = 'M16 0H14A6 6 0 0 1 8 6V9H16Z'
const WHOLE = 'M0 0H16V9H0Z'
/**
 * Dashes 4 high, one every 7, centred on x = 8. The 40 of them span 280, the height of their
 * viewBox, and the line cuts off what it doesn't need.
 */
const DASHES = Array.from({length: 40}, (_, index) => `M7.5 ${index * 7}h1v4h-1z`).join('')

interface Props {
  kind: PaperKind
  isFaded: boolean
  children: ReactNode
  stub: ReactNode
  /**
   * Separate from `isFaded`, so that an expired coupon can be pale while its stub's content keeps
   * its full strength.
   */
  isStubFaded?: boolean | undefined
  /** The notch at the lower edge continues into a strip in the stub's colour. */
  hasStrip: boolean
}

export function Paper({kind, isFaded, children, stub, isStubFaded, hasStrip}: Props) {
  const colour = colours[kind]
  const notch = [
    {d: LEFT, fill: colour.ticket},
    {d: RIGHT, fill: colour.stub},
  ]
  // `WHOLE` comes first, as SVG paints later paths over earlier ones. It then shows just in the
  // notch, and the ticket's half keeps its own colour.
  const lowerNotch = hasStrip ? [{d: WHOLE, fill: colour.stub}, ...notch] : notch
  return (
    <View style={styles.paper}>
      <View style={[styles.ground, isFaded && styles.faded]}>
        <View style={[styles.ticketGround, {backgroundColor: colour.ticket}]} />
        <View style={styles.tear}>
          <Vector viewBox="0 0 16 9" paths={notch} style={styles.notch} />
          <View style={styles.line}>
            <View style={[styles.half, {backgroundColor: colour.ticket}]} />
            <View style={[styles.half, {backgroundColor: colour.stub}]} />
            <Vector viewBox="0 0 16 280" paths={[{d: DASHES, fill: colour.tear}]} style={styles.dashes} />
          </View>
          <Vector viewBox="0 0 16 9" paths={lowerNotch} style={styles.lowerNotch} />
        </View>
        <View style={[styles.stubGround, {backgroundColor: colour.stub}]} />
      </View>
      <View style={[styles.ticket, isFaded && styles.faded]}>{children}</View>
      <View style={[styles.stub, isStubFaded && styles.faded]}>{stub}</View>
    </View>
  )
}
