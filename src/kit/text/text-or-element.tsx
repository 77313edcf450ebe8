/*
 * Draws an element as it is, without the other props, and anything else, even an array of
 * elements, inside a `Text`.
 */
import {isValidElement} from 'react'
import type {ReactNode} from 'react'
import {Text} from '.'
import type {TextProps} from '.'

type Props = Omit<TextProps, 'children'> & {content: ReactNode}

export const TextOrElement = ({content, ...props}: Props) =>
  isValidElement(content) ? content : <Text {...props}>{content}</Text>
