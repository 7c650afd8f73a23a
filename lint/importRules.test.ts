import { strict as assert } from 'node:assert'
import { spawnSync } from 'node:child_process'
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { test } from 'node:test'
import { ESLint } from 'eslint'

const RESTRICTED = '@typescript-eslint/no-restricted-imports'
const PLAIN = 'no-restricted-imports'
const ALIAS = 'ostiva/alias-outside-feature'

const eslint = new ESLint()

// The file, what it imports, and the rule that must object.
const forbidden = [
  ['src/programmes/selectors.ts', "{ store } from '@/app/store'", RESTRICTED],
  ['src/programmes/selectors.ts', "{ userReducer } from '@/accounts/user/reducer'", RESTRICTED],
  ['src/programmes/types.ts', "{ programsSaga } from './effects'", RESTRICTED],
  ['src/programmes/effects.ts', "{ Spinner } from '@/ui/screen/Spinner'", RESTRICTED],
  ['src/programmes/effects.ts', "{ impactAsync } from 'expo-haptics'", RESTRICTED],
  ['src/programmes/modals/NewCodeSent.tsx', "{ Text } from 'react-native'", RESTRICTED],
  ['src/programmes/period.ts', "dayjs from 'dayjs'", PLAIN],
  ['src/core/modals/actions.ts', "{ getUserId } from '@/accounts/user/selectors'", PLAIN],
  ['src/core/time/days.ts', "type { Grade } from '@/tracking/log/types'", PLAIN],
  ['src/ui/form/Form.tsx', "{ getUserId } from '@/accounts/user/selectors'", PLAIN],
  ['src/platform/mail/index.ts', "{ store } from '@/app/store'", RESTRICTED],
  ['src/programmes/effects.ts', "{ getUserId } from '../accounts/user/selectors'", ALIAS],
  ['src/programmes/effects.ts', "{ setCurrentInviteCode } from '@/programmes/actions'", ALIAS],
]

for (const [filePath, imported, rule] of forbidden) {
  test(`${filePath} may not import ${imported}`, async () => {
    const [{ messages }] = await eslint.lintText(`import ${imported}\n`, { filePath })
    assert.ok(messages.some(({ ruleId }) => ruleId === rule))
  })
}

test('no import may lead back to its own file, also through an alias', (context) => {
  const folder = mkdtempSync('src/cycle')
  context.after(() => rmSync(folder, { recursive: true }))
  writeFileSync(
    `${folder}/one.ts`,
    `export { other as one } from '${folder.replace('src', '@')}/other'`,
  )
  writeFileSync(`${folder}/other.ts`, "import { one } from './one'\nexport const other = () => one")

  const { stdout } = spawnSync('node_modules/.bin/oxlint', [folder], { encoding: 'utf8' })
  assert.match(stdout, /no-cycle/)
})
