import type { UnknownAction } from '@reduxjs/toolkit'

import { anotherUserSignedIn, logUserOut } from '@/core/signIn/actions'
import {
  resetChatBotData,
  resetChatBotDataFromIndex,
  setChatBotData,
  setCurrentChatBotFlow,
  setFatigueLastDisplayDate,
  setIsChatBubbleActive,
  updateChatBotFlowsList,
} from './actions'
import { groupMessages } from './newReleases/groupMessages'
import { chatBotReducer } from './reducer'
import { removeSavedChat } from './saved/actions'
import { savedReducer } from './saved/reducer'
import type { OfferedFlow } from './types'

const start = { type: 'START' }
const after = (...actions: UnknownAction[]) =>
  actions.reduce(chatBotReducer, chatBotReducer(undefined, start))
const offers = (...flows: OfferedFlow[]) => [
  ...flows.map((flow) => updateChatBotFlowsList(flow)),
  setIsChatBubbleActive(true),
]
const reply = (fieldName: string) => setChatBotData({ flow: 'fatigue', fieldName, fieldValue: 'a' })
const reads = (flow: OfferedFlow) => [setCurrentChatBotFlow(flow), resetChatBotData()]
const three = offers('fatigue', 'struggling', 'medication')

test.each([
  ['one chat offered twice', offers('fatigue', 'fatigue'), ['fatigue'], 'fatigue', true],
  [
    'an earlier chat offered again',
    offers('fatigue', 'struggling', 'fatigue'),
    ['struggling', 'fatigue'],
    'multipleChatBots',
    true,
  ],
  ['the only chat read', [...offers('fatigue'), ...reads('fatigue')], [], null, false],
  ['a saved chat read beside one', [...offers('fatigue'), ...reads('medication')], [], null, false],
  [
    'one of three read',
    [...three, ...reads('struggling')],
    ['medication', 'fatigue'],
    'multipleChatBots',
    true,
  ],
  [
    'two of three read',
    [...three, ...reads('struggling'), ...reads('medication')],
    ['fatigue'],
    'fatigue',
    true,
  ],
  [
    'the chooser closed',
    [...three, resetChatBotData()],
    ['medication', 'struggling', 'fatigue'],
    'multipleChatBots',
    true,
  ],
  ['all dismissed', [...three, resetChatBotData([]), resetChatBotData()], [], null, false],
  ['a sign-out', [...three, logUserOut()], [], null, false],
])('what waits after %s', (_, actions, chatBotsList, currentFlow, isChatBubbleActive) => {
  expect(after(...actions)).toMatchObject({ chatBotsList, currentFlow, isChatBubbleActive })
})

test('the end of a chat forgets the replies, but not when it was offered', () => {
  const offeredAt = '2026-06-17T09:00:00.000Z'
  const state = after(setFatigueLastDisplayDate(offeredAt), reply('0'), resetChatBotData())
  expect([state.fatigue, state.fatigueLastDisplayDate]).toEqual([{}, offeredAt])
})

test('replies are cut by their numbers, in which ten lies above nine', () => {
  const cut = resetChatBotDataFromIndex({ flow: 'fatigue', index: 9 })
  expect(after(reply('2'), reply('9'), reply('10'), cut).fatigue).toEqual({ 2: 'a', 9: 'a' })
})

test('a button ends its group of news, and has a group to reveal even at the end', () => {
  const [a, b, c] = [
    { id: 1, content: 'A', buttonText: '' },
    { id: 2, content: 'B', buttonText: 'Next' },
    { id: 3, content: 'C', buttonText: 'Done' },
  ]
  expect(groupMessages([a, b, c])).toEqual([
    [
      { ...a, order: 0 },
      { ...b, order: 1, isLast: true, groupOrder: 0 },
    ],
    [{ ...c, order: 0, isLast: true, groupOrder: 1 }],
    [],
  ])
})

test.each([
  ['a dismissal and a sign-out', [resetChatBotData([]), logUserOut()], ['struggling', 'fatigue']],
  ['a removal', [removeSavedChat('struggling')], ['fatigue']],
  ['the sign-in of somebody else', [anotherUserSignedIn()], []],
])('the saved chats after %s', (_, actions, chats) => {
  const all = [...offers('fatigue', 'struggling', 'fatigue'), ...actions]
  expect(all.reduce(savedReducer, savedReducer(undefined, start))).toEqual({ chats })
})
