import {cloneElement, createElement, Fragment, isValidElement} from 'react'
import type {PropsWithChildren, ReactNode} from 'react'
import {system} from '@/platform/system'

/**
 * Characters other than the letters and signs of Latin, Chinese, Japanese and Korean. Most texts have none, and are
 * drawn as they are.
 */
const UNCOMMON =
  /[^ -~\u00A0-\u02FF\u2010-\u2027\u2030-\u205E\u20A0-\u20CF\u2100-\u2BFF\u2E80-\u3029\u3030-\u3098\u309B-\uA4CF\uAC00-\uD7A3\uFF00-\uFFEF]/

// No language needs more than four marks on a letter. Invisible joiners between the marks don't begin a new letter.
const STACKED_MARKS = /([\p{Mn}\p{Me}\u200B-\u200D\u2060]{4})[\p{Mn}\p{Me}\u200B-\u200D\u2060]+/gu

const LINE_BREAK = /\r\n?|[\v\f\u0085\u2028\u2029]/g

const FORCED_DIRECTION = /[\u202A-\u202E]/g
/** Letters that are written from right to left, and marks that can change the direction of a text. */
const MAY_TURN = /[\u0590-\u08FF\u200F\u2066-\u2069\uFB1D-\uFDFF\uFE70-\uFEFC\uD802\uD803\uD83A\uD83B]/
const ISOLATE = '\u2068'
const END_OF_ISOLATE = '\u2069'

/** Keeps marks that change the direction within their own line, and closes those that the line leaves open. */
function setApart(line: string) {
  let open = 0
  const balanced = line.replace(/[\u2066-\u2069]/g, (mark) => {
    const isEnd = mark === END_OF_ISOLATE
    if (isEnd && !open) return ''
    open += isEnd ? -1 : 1
    return mark
  })
  return ISOLATE + balanced + END_OF_ISOLATE.repeat(open + 1)
}

/**
 * Removes empty lines at the top, and leaves at most one empty line in a row. A text with room for one or two lines
 * only, such as a name, loses all line breaks.
 */
function breakLines(text: string, numberOfLines?: number) {
  const lines = text.replace(LINE_BREAK, '\n').replace(/^\s*\n(?=.*\S)/, '')
  const hasRoom = !numberOfLines || numberOfLines > 2
  return hasRoom ? lines.replace(/\n[^\S\n]*\n\s*\n/g, '\n\n') : lines.replace(/\n\s*/g, ' ')
}

/** Removes everything from a text that would spoil the texts around it. No honest text needs such characters. */
export function tidy(text: string, numberOfLines?: number) {
  if (!UNCOMMON.test(text)) return text
  const drawn = breakLines(text.replace(FORCED_DIRECTION, '').replace(STACKED_MARKS, '$1'), numberOfLines)
  return MAY_TURN.test(drawn) ? drawn.replace(/.+/g, setApart) : drawn
}

/**
 * A browser that translates the page replaces its texts. React can still change a text that is alone in its element, but
 * no longer finds one that stands beside others. So each of these gets an element of its own. This can't look into
 * components: a component inside a `Text` must put its texts into a `Text` of its own.
 */
function wrapTexts(node: ReactNode, index = 0): ReactNode {
  if (typeof node === 'string' || typeof node === 'number') return createElement('span', {key: `text${index}`}, node)
  if (Array.isArray(node)) return node.map(wrapTexts)
  const isGroup = isValidElement<PropsWithChildren>(node) && node.type === Fragment
  return isGroup ? cloneElement(node, {}, wrapTexts(node.props.children)) : node
}

export function tidyChildren(children: ReactNode, numberOfLines?: number): ReactNode {
  const tidied = (child: ReactNode) => (typeof child === 'string' ? tidy(child, numberOfLines) : child)
  const drawn = Array.isArray(children) ? children.map(tidied) : tidied(children)
  return system.isBrowser && typeof drawn === 'object' ? wrapTexts(drawn) : drawn
}
