/**
 * Props of a card that can be pressed and has buttons of its own. Such a card must not be a link, because screen
 * readers find no buttons inside of a link. So its name is the link.
 */
export const cardToPress = {role: 'none', accessible: false, tabIndex: -1} as const

/** Props for the name of a card that has `cardToPress`. */
export const nameAsLink = {role: 'link', accessible: true} as const
