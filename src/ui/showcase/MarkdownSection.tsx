import { useState } from 'react'

import { getApiHost } from '@/core/config/apiHost'
import { Markdown } from '../markdown/Markdown'
import { LocalisedText } from '../text/LocalisedText'

const film = `${getApiHost()}media/breathing.mp4`

const note = `__Note from St Mary’s {{trial}}:__

 Do **not take *ibuprofen* today**, and drink water &amp; rest. [**Read the _whole_ guide**](https://example.org/guide?a=1&b=2).
Call us under [020 7946 0000](tel:+442079460000) or [run this](javascript:alert(1)).`

const article = `# Breathing, *slowly*
## When to do it
### **Before** sleep
Words of a second line,
and of a third.

- Sit down
- Breathe in for **four** seconds, hold your breath for as long as it feels good, and let it go
  1. Through the nose
  2. Through the mouth
- [x] Done

> “It helps on most days.” <b>Not a tag</b>

Watch [how it looks](${film}) first. ![A circle that breathes](${film.replace('.mp4', '_thumbnail.jpg')})

| Day | Breaths | Minutes | Feeling |
|---|:-:|--:|---|
| Monday | 12 | 3 | **Calm** |
| Tuesday | 14 | 4 | Donaudampfschifffahrtsgesellschaft |

---

\`\`\`
In 4, hold 7, out 8
\`\`\`

\`{{name}} <script>\` 😀 ${'very'.repeat(24)}long

خذ الدواء بعد الأكل.`

export function MarkdownSection() {
  const [report, setReport] = useState('')
  return (
    <>
      <Markdown
        markdownBody={note}
        onLinkPressSuccess={() => setReport('opened')}
        onLinkPressFailed={() => setReport('not opened')}
      />
      <LocalisedText verbatim={`Link: ${report}`} marginVertical={24} />
      <Markdown
        markdownBody="Centred, with a [link](guide) of its own"
        styles={{ body: { textAlign: 'center' } }}
        onLinkPress={setReport}
      />
      <Markdown markdownBody={article} />
    </>
  )
}
