const { withMainActivity } = require('expo/config-plugins');

/** The phone starts the component that index.ts registers: the one with the app's name. */
module.exports = (config) =>
  withMainActivity(config, (project) => {
    const { modResults } = project;
    const named = modResults.contents.replace(
      /(getMainComponentName\(\): String = )"\w+"/,
      `$1"${config.name}"`,
    );
    if (named === modResults.contents) throw new Error('The activity does not say which component it draws');
    modResults.contents = named;
    return project;
  });
