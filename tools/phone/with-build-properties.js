const { withGradleProperties } = require('expo/config-plugins');

/** Gradle finds them in the generated project; the command line and the home folder's own go before them. */
module.exports = (config, properties) =>
  withGradleProperties(config, (project) => {
    project.modResults = [
      ...project.modResults.filter(({ key }) => !(key in properties)),
      ...Object.entries(properties).map(([key, value]) => ({ type: 'property', key, value })),
    ];
    return project;
  });
