const TAB = 80
const MENU = 72

/** How many categories fit on the screen. If not all of them do, the menu beside the tabs takes room too. */
export function countTabs(categories: number, screenWidth: number) {
  const room = Math.floor(screenWidth / TAB)
  return categories <= room ? categories : Math.floor((screenWidth - MENU) / TAB)
}
