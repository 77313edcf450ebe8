/*
 * Checks what a badge shows for counts, texts and dots by reading the children of its text
 * element.
 */
import type {ComponentProps} from 'react'
import {render, screen} from '@testing-library/react-native'
import {Badge} from '.'

test.each<ComponentProps<typeof Badge> & {shown: string | number | undefined}>([
  {text: 5, shown: 5},
  {text: 100, shown: '99+'},
  {text: '120', shown: '99+'},
  {text: 100, overflowCount: 200, shown: 100},
  {text: 0, shown: undefined},
  {text: '0', shown: '0'},
  {text: '拼主', shown: '拼主'},
  {text: 5, dot: true, shown: undefined},
])('a badge with the text $text shows $shown', ({shown, ...props}) => {
  render(<Badge {...props} />)
  // Without a bubble the query returns null, so the result is undefined.
  expect(screen.queryByTestId('badge-text')?.props.children).toBe(shown)
})
