import { duePrompts } from './duePrompts'
import type { PromptFacts } from './duePrompts'

const NOW = Date.parse('2026-06-17T10:00Z')
const PUSH = 'PUSH_NOTIFICATIONS'
const BATTERY = 'BATTERY_OPTIMISATION'
const almostCool = '2026-06-16T09:01Z'

const usual: PromptFacts = {
  push: 'DECLINED',
  lastSeen: false,
  battery: 'NOT_SET',
  isAndroid: false,
  isTestBuild: false,
}

test.each<[Partial<PromptFacts>, string[]]>([
  [{}, [PUSH]],
  [{ push: 'GRANTED' }, []],
  [{ lastSeen: almostCool }, []],
  [{ lastSeen: '2026-06-16T09:00Z' }, [PUSH]],
  [{ isAndroid: true }, [PUSH]],
  [{ isAndroid: true, lastSeen: almostCool }, [BATTERY]],
  [{ isAndroid: true, lastSeen: almostCool, push: 'NOT_SET' }, [PUSH, BATTERY]],
  [{ isAndroid: true, push: 'GRANTED', battery: 'GRANTED' }, []],
  [{ isAndroid: true, isTestBuild: true, push: 'NOT_SET' }, [BATTERY]],
])('with %j the user is asked for %j', (facts, prompts) => {
  expect(duePrompts({ ...usual, ...facts }, NOW)).toEqual(prompts)
})
