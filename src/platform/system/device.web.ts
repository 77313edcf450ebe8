export const getLanguageTags = () => [...window.navigator.languages]

/**
 * On a phone that is held sideways, this is the width that the page has once the phone is turned upright. Only the angle
 * tells that a screen is turned: a laptop's is always wider than high. Safari before version 16.4 doesn't know the angle.
 */
export function getWidthLimit() {
  const {orientation, width, height} = window.screen
  return orientation?.angle % 180 === 90 ? Math.min(width, height) : Infinity
}
