import type { MarkedToken, Tokens } from 'marked'

import { isVideo } from '../video/videoAddress'

/** What stands in one block of text: runs of words, and what needs a place of its own. */
export type Segment =
  | { kind: 'text'; tokens: MarkedToken[] }
  | { kind: 'video'; url: string }
  | { kind: 'image'; image: Tokens.Image; target?: string }

type Span = Tokens.Strong | Tokens.Em | Tokens.Del | Tokens.Link

const isSpan = (token: MarkedToken): token is Span =>
  ['strong', 'em', 'del', 'link'].includes(token.type)

const isBlank = (segment: Segment) =>
  segment.kind === 'text' && segment.tokens.every(({ raw }) => raw.trim() === '')

function segmentsOf(token: MarkedToken): Segment[] {
  if (token.type === 'link' && isVideo(token.href)) return [{ kind: 'video', url: token.href }]
  if (token.type === 'image') return [{ kind: 'image', image: token }]
  if (!isSpan(token)) return [{ kind: 'text', tokens: [token] }]
  // A picture or a film inside a bold text or a link cuts it into several.
  return cut(token.tokens as MarkedToken[]).map((inner) => {
    if (inner.kind === 'text') return { kind: 'text', tokens: [{ ...token, tokens: inner.tokens }] }
    return inner.kind === 'image' && token.type === 'link'
      ? { ...inner, target: token.href }
      : inner
  })
}

/** Neighbouring words belong to one run. */
function joinWords(segments: Segment[], segment: Segment): Segment[] {
  const last = segments[segments.length - 1]
  if (segment.kind !== 'text' || last?.kind !== 'text') return [...segments, segment]
  return [...segments.slice(0, -1), { kind: 'text', tokens: [...last.tokens, ...segment.tokens] }]
}

const cut = (tokens: MarkedToken[]) => tokens.flatMap(segmentsOf).reduce(joinWords, [])

/** A run begins with its first word. */
function trimStart(segment: Segment): Segment {
  if (segment.kind !== 'text') return segment
  const [first, ...rest] = segment.tokens
  if (first.type !== 'text') return segment
  return { kind: 'text', tokens: [{ ...first, text: first.text.trimStart() }, ...rest] }
}

/** Cuts the words of a block where a picture or a film stands among them. */
export const splitAtMedia = (tokens: MarkedToken[]) =>
  cut(tokens)
    .filter((segment) => !isBlank(segment))
    .map(trimStart)
