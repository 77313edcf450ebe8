import {render, screen} from '@testing-library/react-native'
import App from '@/app'

test('shows', () => {
  render(<App />)
  expect(screen.getByText('你好')).toBeTruthy()
})
