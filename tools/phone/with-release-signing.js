const { withAppBuildGradle } = require('expo/config-plugins');

/** Looks for each as a Gradle property, then in the environment. */
const KEY = `
// The key that releases are signed with; it is in no file of the project.
def releaseKey = ['ZEVLORA_KEYSTORE', 'ZEVLORA_KEYSTORE_PASSWORD', 'ZEVLORA_KEY_ALIAS', 'ZEVLORA_KEY_PASSWORD']
    .collectEntries { name -> [name, findProperty(name) ?: System.getenv(name)] }

gradle.taskGraph.whenReady { graph ->
    def missing = releaseKey.findAll { name, value -> !value }.keySet()
    def isRelease = graph.allTasks.any { it.project == project && it.name in ['packageRelease', 'packageReleaseBundle'] }
    if (isRelease && missing) {
        throw new GradleException("A release is signed with the operator's key. Name it by Gradle properties or in the environment: \${missing.join(', ')}.")
    }
}

android {`;

const CONFIG = `
    signingConfigs {
        release {
            storeFile releaseKey.ZEVLORA_KEYSTORE ? file(releaseKey.ZEVLORA_KEYSTORE) : null
            storePassword releaseKey.ZEVLORA_KEYSTORE_PASSWORD
            keyAlias releaseKey.ZEVLORA_KEY_ALIAS
            keyPassword releaseKey.ZEVLORA_KEY_PASSWORD
        }`;

/** The generated project would sign releases with the debug key, which everybody has. */
function signReleases(gradle) {
  const signed = gradle
    .replace(/\nandroid \{/, () => KEY)
    .replace(/\n {4}signingConfigs \{/, () => CONFIG)
    .replace(/(\n {8}release \{(?:(?!\n {8}\}).)*?signingConfig signingConfigs\.)debug/s, '$1release');
  if (!signed.includes(KEY) || !signed.includes(CONFIG) || !signed.includes('signingConfigs.release')) {
    throw new Error('The generated build does not say how releases are signed');
  }
  return signed;
}

module.exports = (config) =>
  withAppBuildGradle(config, (project) => {
    project.modResults.contents = signReleases(project.modResults.contents);
    return project;
  });
