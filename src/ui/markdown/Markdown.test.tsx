import { render, screen } from '@testing-library/react-native'

import { Markdown } from './Markdown'

jest.mock('react-native-webview', () => ({ WebView: () => null }))

test('a body that the backend took away is drawn as nothing', () => {
  render(<Markdown markdownBody="Drink water" />)
  expect(screen.queryByText('Drink water')).not.toBeNull()
  screen.rerender(<Markdown markdownBody={null} />)
  expect(screen.queryByText(/./)).toBeNull()
})
