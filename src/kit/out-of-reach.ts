/** Keeps finger, keyboard and screen reader off a view. The list around the view still scrolls. */
export const outOfReach = (isOut: boolean) =>
  ({
    'aria-hidden': isOut,
    inert: isOut,
    // With "auto" the view would take presses in the browser even where its parent takes none.
    pointerEvents: isOut ? 'none' : undefined,
  }) as const
