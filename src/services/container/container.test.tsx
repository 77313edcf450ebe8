/*
 * Renders what the container returns and reads the texts from the outermost plugin to the app.
 * Each plugin draws its colour before its children, so the order of the texts is the order of
 * nesting.
 */
import {act, render, screen} from '@testing-library/react-native'
import type {PropsWithChildren} from 'react'
import {Text} from '@/kit/text'
import {Dravel} from '.'

declare module '.' {
  interface PluginHooks {
    changeColour: {colour: string}
  }
}

function Paint({colour, children}: PropsWithChildren<{colour?: string}>) {
  return (
    <>
      <Text>{colour}</Text>
      {children}
    </>
  )
}

const texts = () => screen.getAllByText(/./).map(({props}) => props.children)

test('the app stands in its plugins, after consent in all of them, and a hook changes their props', async () => {
  const intercepting = jest.fn(async () => ({component: Paint, props: {colour: 'green'}}))
  const container = new Dravel()
    .plugin(async () => ({
      component: Paint,
      props: {colour: 'red'},
      subscribes: {changeColour: (value: object) => value},
    }))
    .plugin(intercepting, true)
    .plugin({component: Paint, props: {colour: 'blue'}})
  container.useApp(<Text>the app</Text>)

  render((await container.render('origin'))!)
  expect(texts()).toEqual(['red', 'blue', 'the app'])
  // "origin" filters the sources before it calls them, so the function itself hasn't run, and not
  // only its component is left out.
  expect(intercepting).not.toHaveBeenCalled()

  screen.rerender((await container.render())!)
  expect(texts()).toEqual(['red', 'green', 'blue', 'the app'])

  // Only the first plugin subscribes, so its store alone changes, from 'red' to 'dark red'.
  await act(() => container.trigger('changeColour', async ({colour}) => ({colour: `dark ${colour}`})))
  expect(texts()).toEqual(['dark red', 'green', 'blue', 'the app'])
})

test('when a plugin fails there is nothing to show, until another try succeeds', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation()
  // Only the first call rejects. The next returns undefined, which counts as a plugin that makes
  // nothing, so the second render gives an empty fragment instead of null.
  const load = jest.fn().mockRejectedValueOnce(new Error('no network'))
  const container = new Dravel().plugin(load)
  expect(await container.render()).toBeNull()
  expect(log).toHaveBeenCalled()
  expect(await container.render()).not.toBeNull()
})
