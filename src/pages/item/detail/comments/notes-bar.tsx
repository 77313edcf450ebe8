/**
 * Takes up no room on the page, because it returns null.
 */
export const NotesBar = () => null
