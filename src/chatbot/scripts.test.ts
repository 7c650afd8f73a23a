import { I18n } from '@/i18n/I18n'
import { appLogsFlowScheme } from './appLogs/appLogsFlowScheme'
import { fatigueFlowScheme } from './fatigue/fatigueFlowScheme'
import type { Paragraph, Script } from './script/types'
import { strugglingFlowScheme } from './struggling/strugglingFlowScheme'

const scripts: Record<string, Script> = {
  fatigue: fatigueFlowScheme,
  struggling: strugglingFlowScheme,
  'medication and appointment': appLogsFlowScheme,
}

function textsOf(paragraph: Paragraph) {
  if (typeof paragraph === 'string') return [paragraph]
  return 'lines' in paragraph ? [paragraph.leadIn ?? [], paragraph.lines].flat() : []
}

test.each(Object.entries(scripts))(
  'every option of the %s chat leads to a step that has its texts, and no step is out of reach',
  (_, { steps }) => {
    const reached = new Set([0])
    for (const number of reached) {
      expect(steps).toHaveProperty([number])
      const step = steps[number]
      if (step === 'anythingElse') continue
      const said = step.says.flat().flatMap(textsOf)
      expect(said).not.toEqual([])
      expect(step.options).not.toEqual([])
      for (const key of [...said, ...step.options.map(({ label }) => label)]) {
        // A value that is not known would be read out as missing.
        expect([key, I18n.t(key)]).toEqual([key, expect.not.stringMatching(/^$|^app\.|\[missing/)])
      }
      for (const { leadsTo } of step.options) reached.add(leadsTo)
    }

    expect([...reached].map(String).sort()).toEqual(Object.keys(steps).sort())
    expect(Object.values(steps)).toContain('anythingElse')
  },
)
