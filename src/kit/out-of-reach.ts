/** For a view that takes no press for now, by finger, keyboard or screen reader. The list around it still scrolls. */
export const outOfReach = (isIt: boolean) =>
  ({
    'aria-hidden': isIt,
    inert: isIt, // for the browser's keyboard
    // Not "auto": in the browser the view would then take presses even where its parent takes none.
    pointerEvents: isIt ? 'none' : undefined,
  }) as const
