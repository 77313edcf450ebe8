/**
 * Copies the browser's languages into a new array, as theirs is frozen.
 */
export const getLanguageTags = () => [...window.navigator.languages]
