/** The width that the store's logo and the button for all labels take up beside the labels. */
const BESIDE = 150
const CHARACTER = 12
const PADDING = 8

const widthOf = (label: string) => label.length * CHARACTER + PADDING

/** Splits the labels into two rows. From the first label that doesn't fit, all go to the second row. */
export function splitLabels(labels: readonly string[], isSelfRun: boolean, screenWidth: number) {
  let width = isSelfRun ? widthOf('自营') : 0
  const fitting = labels.filter((label) => (width += widthOf(label)) < screenWidth - BESIDE)
  return [fitting, labels.slice(fitting.length)] as const
}
