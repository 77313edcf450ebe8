/**
 * It only carries settings, which `pages/activity` reads: `sharePageTitle` for the page and for what is shared,
 * the picture `sharePageThumb`, and `isShowShare`, which is "show" if the page may be shared.
 */
export const ActivityShare = () => null
