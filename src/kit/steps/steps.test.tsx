/*
 * Checks how `current` and the stages' own `status` combine, by reading what a user would notice:
 * the spoken label of each icon and the colour of the line after it.
 */
import {render, screen} from '@testing-library/react-native'
import {StyleSheet} from 'react-native'
import {Steps} from '.'

type Status = 'finish' | 'process' | 'wait' | 'skip' | 'error' | undefined

const REACHED = '#CC342C'
const AHEAD = '#E5E5E5'

// `given`, `read` and `lines` run in parallel, one entry for each stage.
test.each<{why: string; current?: number; given: Status[]; read: string[]; lines: string[]}>([
  {
    why: '`current` decides the status of all stages',
    current: 1,
    given: [undefined, undefined, undefined],
    read: ['已完成', '进行中', '未开始'],
    lines: [REACHED, AHEAD, AHEAD],
  },
  {
    why: 'without `current`, each stage shows its own status',
    given: ['finish', 'process', 'wait'],
    read: ['已完成', '进行中', '未开始'],
    lines: [REACHED, AHEAD, AHEAD],
  },
  {
    why: 'a failure shows at the current stage, but not at one that is still to come',
    current: 1,
    given: ['skip', 'error', 'error'],
    read: ['已跳过', '未通过', '未开始'],
    lines: [REACHED, AHEAD, AHEAD],
  },
])('$why', ({current, given, read, lines}) => {
  render(
    <Steps current={current}>
      {given.map((status, index) => (
        <Steps.Step key={index} title={`第${index}步`} status={status} />
      ))}
    </Steps>,
  )
  expect(screen.getAllByRole('img').map((icon) => icon.props['aria-label'])).toEqual(read)
  // The style is a nested list in which later entries win, so it is flattened to get the colour
  // that counts. The last stage's line is hidden but still rendered, hence three colours for three
  // stages.
  const colours = screen
    .getAllByTestId('steps-botLine')
    .map(({props}) => StyleSheet.flatten(props.style).backgroundColor)
  expect(colours).toEqual(lines)
})
