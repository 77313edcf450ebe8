const TAB = 80
const MENU = 72

/** How many categories have room on the screen. If not all of them, a menu has its place beside the tabs. */
export function countTabs(categories: number, screenWidth: number) {
  const room = Math.floor(screenWidth / TAB)
  return categories <= room ? categories : Math.floor((screenWidth - MENU) / TAB)
}
