import { encode } from 'html-entities'

export const VIDEO_ID = 'mainVideo'

/** A page that holds nothing but one video, tells what happens to it, and is told to play or pause. */
export const makeVideoPage = (videoUrl: string) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body { margin: 0; background: black }
  video { display: block; width: 100vw; height: 100vh }
</style>
<video id="${VIDEO_ID}" controls controlslist="nodownload" playsinline preload="metadata"
  src="${encode(videoUrl)}"></video>
<script>
  const video = document.getElementById('${VIDEO_ID}')
  const tell = (eventType, data) =>
    ReactNativeWebView.postMessage(JSON.stringify({ eventType, data }))
  for (const type of ['play', 'pause', 'ended', 'error']) {
    video.addEventListener(type, () => tell(type, video.error?.message))
  }
  video.addEventListener('loadedmetadata', () =>
    tell('dimensions', { width: video.videoWidth, height: video.videoHeight }))
  function receive(command) {
    if (command === 'play') video.play()
    if (command === 'pause') video.pause()
  }
</script>`
