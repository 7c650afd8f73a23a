const { AndroidConfig } = require('expo/config-plugins')

/** Gives Gradle what the checks of an Android release take, which is twice what the template has. */
module.exports = AndroidConfig.BuildProperties.createBuildGradlePropsConfigPlugin([
  {
    propName: 'org.gradle.jvmargs',
    propValueGetter: () => '-Xmx4096m -XX:MaxMetaspaceSize=1g',
  },
])
