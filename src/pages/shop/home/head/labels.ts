/** Kept free beside the labels, for the store's picture and the button that shows them all. */
const BESIDE = 150
const CHARACTER = 12
const PADDING = 8

const widthOf = (label: string) => label.length * CHARACTER + PADDING

/** Which labels find room in the first row. From the first that doesn't, all go to the second one. */
export function splitLabels(labels: readonly string[], isSelfRun: boolean, screenWidth: number) {
  let width = isSelfRun ? widthOf('自营') : 0
  const fitting = labels.filter((label) => (width += widthOf(label)) < screenWidth - BESIDE)
  return [fitting, labels.slice(fitting.length)] as const
}
