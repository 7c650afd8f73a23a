const { getSentryExpoConfig } = require('@sentry/react-native/metro')

const config = getSentryExpoConfig(__dirname, { includeWebReplay: false })
config.resolver.assetExts.push('woff2')

module.exports = config
