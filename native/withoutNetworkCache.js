const atLaunch = require('./atLaunch')

// Expo's `fetch` makes its session from it. The usual one writes answers to disk, whatever the
// request says of it.
const FORGETFUL_SESSION = `    ExpoFetchCustomExtension.setCustomURLSessionConfigurationProvider {
      let configuration = URLSessionConfiguration.ephemeral
      configuration.urlCache = nil
      return configuration
    }

`

/** Keeps no copy of the backend's answers on iOS. On Android the requests' headers see to that. */
module.exports = atLaunch(FORGETFUL_SESSION, 'answers with health data would stay on the phone.')
