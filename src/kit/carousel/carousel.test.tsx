/*
 * Checks the carousel from its size calculation up to its behaviour over time. The size cases call
 * getSizes directly. Most of the others render a carousel 100 wide, send scroll events in place of
 * a finger, and read the position from the label of the dots.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {useLayoutEffect} from 'react'
import {ScrollView} from 'react-native'
import {Text} from '@/kit/text'
import {keyboard} from '@/platform/keyboard'
import {getSizes} from './sizes'
import {Carousel} from '.'
import type {CarouselProps} from '.'

// The fake clock also drives Date.now, which the slider compares with the time of the last swipe.
jest.useFakeTimers()

// With a cellSpacing of 20 the given itemWidth of 75 is ignored: 375 - 4 * 20 = 295. The vertical
// case takes off the spacing twice: 300 - 2 * 10 = 280.
test.each([
  {
    props: {},
    size: [375, undefined],
    item: [375, undefined],
    why: 'without sizes, a carousel is as wide as its parent and as high as its items',
  },
  {props: {style: {height: 300}}, size: [375, 300], item: [375, undefined], why: 'a carousel can have a height'},
  {
    props: {style: {height: '50%'}, sliderHeight: 400},
    size: [375, 200],
    item: [375, undefined],
    why: 'a height in percent is a share of sliderHeight',
  },
  {
    props: {itemWidth: 75},
    size: [375, undefined],
    item: [75, undefined],
    why: 'items can be narrower than the carousel',
  },
  {
    props: {itemWidth: 75, cellSpacing: 20},
    size: [375, undefined],
    item: [295, undefined],
    why: 'cellSpacing makes room for the neighbours',
  },
  {
    props: {vertical: true, style: {height: 300}, cellSpacing: 10},
    size: [375, 300],
    item: [undefined, 280],
    why: 'in a vertical carousel, cellSpacing reduces the height',
  },
] as const)('$why', ({props, size, item}) => {
  const sizes = getSizes(props, 375)
  expect([sizes.width, sizes.height]).toEqual(size)
  expect([sizes.item.width, sizes.item.height]).toEqual(item)
})

/**
 * The slides are 100 wide, so an offset of 100 is one slide further. The props come last and can
 * replace the defaults.
 */
const show = (count: number, props: CarouselProps = {}) => {
  const afterChange = jest.fn()
  const children = Array.from({length: count}, (_, index) => <Text key={index}>{`第${index + 1}张`}</Text>)
  render(<Carousel dots sliderWidth={100} {...{afterChange, children}} {...props} />)
  return afterChange
}
const place = () => screen.getByTestId('carousel-dots').props['aria-label']
/**
 * The async form lets promises settle between timers. The clock needs this, because it awaits the
 * reduced motion setting before it steps.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))
const swipeTo = (x: number) => fireEvent.scroll(screen.getByText('第1张'), {nativeEvent: {contentOffset: {x, y: 0}}})

test('the last item has no arrow to a next one', () => {
  const afterChange = show(3, {arrows: true, selectedIndex: 1})
  fireEvent.press(screen.getByRole('button', {name: '下一张'}))
  expect(place()).toBe('3 / 3')
  expect(afterChange.mock.calls).toEqual([[2]])
  expect(screen.queryByRole('button', {name: '下一张'})).toBeNull()
})

// With two copies on both sides, the items lie at places 2 to 4. Place 5 (offset 500) repeats the
// first item, and place 1 (offset 100) the last. The first step comes after 500 + 3000 ms.
test('an infinite carousel goes from the last item to the first, and back with a swipe', async () => {
  const afterChange = show(3, {infinite: true, autoplay: true, selectedIndex: 2})
  await pass(3500)
  expect(place()).toBe('1 / 3')
  swipeTo(500) // This is the copy of the first item, where the step ends.
  await pass(200)
  swipeTo(100) // This is the copy of the last item, which lies before the first.
  expect(place()).toBe('3 / 3')
  expect(afterChange.mock.calls).toEqual([[0], [2]])
})

// An offset of 30 is more than 2 away from a slide, so the ticks at 3500 and 6500 ms are skipped.
// The swipe at 9000 ms also blocks the tick at 9500, and the one at 12500 steps.
test('autoplay pauses while a finger holds the carousel between two items, and right after a swipe', async () => {
  show(3, {autoplay: true})
  swipeTo(30)
  await pass(9000)
  expect(place()).toBe('1 / 3')
  swipeTo(100)
  await pass(500)
  expect(place()).toBe('2 / 3')
  await pass(3000)
  expect(place()).toBe('3 / 3')
})

// At a top of -500 the bottom edge is at -350, above the window. At -100 it is at 50, so part of
// the view is in sight.
test('autoplay pauses while the carousel is scrolled out of sight', async () => {
  show(3, {autoplay: true})
  let top = -500
  screen.UNSAFE_getByType(ScrollView).instance.getBoundingClientRect = () => ({top, bottom: top + 150})
  await pass(3500)
  expect(place()).toBe('1 / 3')
  top = -100
  await pass(3000)
  expect(place()).toBe('2 / 3')
})

test('autoplay pauses while the keyboard is on the carousel', async () => {
  const isOn = jest.spyOn(keyboard, 'isOn').mockReturnValue(true)
  show(3, {autoplay: true})
  await pass(3500)
  expect(place()).toBe('1 / 3')
  isOn.mockRestore()
  await pass(3000)
  expect(place()).toBe('2 / 3')
})

// Layout effects run when React commits, so "show a" in second place proves that the first commit
// held the selected item alone.
test('the visible item is shown before its neighbours are drawn', () => {
  const steps: string[] = []
  function Item({name}: {name: string}) {
    steps.push(`draw ${name}`)
    useLayoutEffect(() => void steps.push(`show ${name}`), [name])
    return null
  }
  render(
    <Carousel
      infinite
      children={['a', 'b', 'c'].map((name) => (
        <Item key={name} name={name} />
      ))}
    />,
  )
  expect(steps.slice(0, 2)).toEqual(['draw a', 'show a'])
  expect(steps).toEqual(expect.arrayContaining(['show b', 'show c']))
})

test('a carousel without items is empty, and warns in the console', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  render(<Carousel dots arrows children={[null, false]} />)
  expect(screen.getByTestId('carousel-wrapper').children).toEqual([])
  expect(warn).toHaveBeenCalledWith('You are supposed to add children inside Carousel')
})
