const { withPodfile, withSettingsGradle } = require('expo/config-plugins')

// It starts the service's native library with the app, whether there is a key or not.
const STARTER = '@config-plugins/react-native-branch'

const replacing = (line, replacement) => (mod) => {
  const { contents } = mod.modResults
  if (contents.includes(STARTER)) return mod
  if (!contents.includes(line)) {
    throw new Error(`"${line}" is gone: the link service would start without its key.`)
  }
  mod.modResults.contents = contents.replace(line, replacement)
  return mod
}

const GRADLE = 'expoAutolinking.useExpoModules()'
const inGradle = replacing(GRADLE, `expoAutolinking.exclude = ['${STARTER}']\n${GRADLE}`)
const inPodfile = replacing('use_expo_modules!', `use_expo_modules!(exclude: ['${STARTER}'])`)

/** Keeps the link service off in a build that has no key for it. */
module.exports = (config) => withPodfile(withSettingsGradle(config, inGradle), inPodfile)
