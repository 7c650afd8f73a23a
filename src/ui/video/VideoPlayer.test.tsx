import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useImperativeHandle } from 'react'
import type { Ref } from 'react'

import { VideoPlayer } from './VideoPlayer'

type PageProps = {
  ref: Ref<unknown>
  source: { html: string }
  onMessage: (event: { nativeEvent: { data: string } }) => void
}

const mockPage = { props: {} as PageProps, injected: [] as string[] }
const mockHandle = useImperativeHandle

jest.mock('react-native-webview', () => ({
  WebView: (props: PageProps) => {
    mockPage.props = props
    mockHandle(props.ref, () => ({
      injectJavaScript: (script: string) => mockPage.injected.push(script),
    }))
    return null
  },
}))

const say = (data: string) => act(() => mockPage.props.onMessage({ nativeEvent: { data } }))
const tell = (eventType: string, data?: unknown) => say(JSON.stringify({ eventType, data }))
const pressCover = () => fireEvent.press(screen.getByRole('button', { name: 'Play video' }))
const lastCommand = () => mockPage.injected.at(-1)?.match(/receive\("(\w+)"\)/)?.[1]

test('the cover plays the film, and a film that may no longer play is paused', () => {
  const film = 'https://example.org/film.mp4'
  render(<VideoPlayer videoUrl={film} />)
  tell('dimensions', { width: 320, height: 180 })
  pressCover()
  expect(lastCommand()).toBe('play')

  tell('play')
  screen.rerender(<VideoPlayer videoUrl={film} allowPlaying={false} />)
  expect(lastCommand()).toBe('pause')
})

test.each(['null', 'no JSON', '{"eventType":"dimensions","data":{"width":0,"height":9}}', '[]'])(
  'a film is not ready because its page says %s',
  (message) => {
    render(<VideoPlayer videoUrl="https://example.org/film.mp4" />)
    say(message)
    expect(screen.getByTestId('videoSpinner')).toBeTruthy()
  },
)

test('the address of a film stays an address in its page', () => {
  render(<VideoPlayer videoUrl={'https://example.org/"><script>steal()</script>.mp4'} />)
  expect(mockPage.props.source.html).not.toContain('<script>steal')
})
