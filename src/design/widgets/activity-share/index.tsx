/**
 * This widget only carries settings, which `pages/activity` reads: `sharePageTitle` is the title of the page and of
 * what is shared, `sharePageThumb` the shared picture, and `isShowShare` is "show" if the page may be shared.
 */
export const ActivityShare = () => null
