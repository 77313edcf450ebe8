/** Keeps finger, keyboard and screen reader off a view. The list around the view still scrolls. */
export const outOfReach = (isIt: boolean) =>
  ({
    'aria-hidden': isIt,
    inert: isIt,
    // With "auto" the view would take presses in the browser even where its parent takes none.
    pointerEvents: isIt ? 'none' : undefined,
  }) as const
