/*
 * Checks the evaluation card: the order of its additions and the seller's replies, and what
 * changes when the evaluation is the buyer's own.
 */
import {render, screen} from '@testing-library/react-native'
import type {CommentRecord} from '@/api/item/comment'
import {EvaluationCard} from '.'

const say = (id: number, content: string, more?: Partial<CommentRecord>) => ({id, content, ...more})
const seller = {commentatorTypeDict: 'SELLER'}

/**
 * `parentId` links a reply to the text it answers. The replies are listed in another order than
 * those texts, and 99 matches none of them.
 */
const evaluation = say(1, 'evaluation', {
  commentator: {nickname: '林间的一只小鹿'},
  reviewComments: [say(2, 'first addition'), say(3, 'second addition')],
  replyComments: [
    say(4, 'to the second', {...seller, parentId: 3}),
    say(5, 'to the first', {...seller, parentId: 2}),
    say(6, 'to the evaluation', {...seller, parentId: 1}),
    say(7, 'to nothing', {...seller, parentId: 99}),
  ],
})

/**
 * Collects the texts in the order on screen. A reply's text starts with a label, so only its last
 * child, the content, is compared.
 */
const contents = () =>
  screen.getAllByText(/evaluation|addition|^商家回复/).map(({props}) => [props.children].flat().at(-1))

test('each reply stands below the text that it answers', () => {
  render(<EvaluationCard evaluation={evaluation} />)
  const additions = ['first addition', 'to the first', 'second addition', 'to the second']
  expect(contents()).toEqual(['evaluation', 'to the evaluation', ...additions])
  screen.rerender(<EvaluationCard answersOnly evaluation={evaluation} />)
  // `answersOnly` hides the additions but keeps the replies to them. The reply to 99 appears in
  // neither case.
  expect(contents()).toEqual(['evaluation', 'to the evaluation', 'to the first', 'to the second'])
})

// Passing `line` is what makes the evaluation the buyer's own here.
test('a buyer’s own evaluation shows their name and purchase and takes one addition; others’ names are masked', () => {
  const sku = {name: '枸杞', businessType: 'WEIGH', marketingUnit: 'kg'}
  const line = {id: 1, comment: evaluation, sku, tradeQty: 0.5}
  // The additions are emptied, because the button for an addition shows only while there is none.
  render(<EvaluationCard evaluation={{...evaluation, reviewComments: []}} line={line} />)
  for (const text of ['林间的一只小鹿', '枸杞', '0.5kg', '追加评论']) expect(screen.getByText(text)).toBeTruthy()
  screen.rerender(<EvaluationCard evaluation={evaluation} line={line} />)
  expect(screen.queryByText('追加评论')).toBeNull()
  screen.rerender(<EvaluationCard evaluation={{...evaluation, reviewComments: []}} />)
  // Without `line` the name is masked down to its first and last two characters, and the button is
  // gone although there is no addition yet.
  expect(screen.getByText('林****小鹿')).toBeTruthy()
  expect(screen.queryByText('追加评论')).toBeNull()
})
