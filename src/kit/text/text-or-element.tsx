import {isValidElement} from 'react'
import type {ReactNode} from 'react'
import {Text} from '.'
import type {TextProps} from '.'

type Props = Omit<TextProps, 'children'> & {content: ReactNode}

/** Draws what a caller gives as a text or as an element. An element stays as it is. */
export const TextOrElement = ({content, ...props}: Props) =>
  isValidElement(content) ? content : <Text {...props}>{content}</Text>
