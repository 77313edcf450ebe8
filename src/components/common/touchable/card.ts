/**
 * A card with buttons of its own leads on wherever it is pressed, but is no link: a screen reader finds nothing within a
 * link, and so would miss the buttons. Its name is the link.
 */
export const cardToPress = {role: 'none', accessible: false, tabIndex: -1} as const

/** For the name of such a card. */
export const nameAsLink = {role: 'link', accessible: true} as const
