const { withMainActivity } = require('expo/config-plugins');

const START = /( *override fun onCreate\(savedInstanceState: Bundle\?\) \{\n)/;
const FORGET = `    // Android brings an app back by what it was first started with, also by a link that the player followed long ago.
    val isComingBack = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isComingBack) intent.data = null
`;
const KEEP = `  // A link that comes before the scripts run is read from here later, and attribution reads every link from here.
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`;

module.exports = (config) =>
  withMainActivity(config, (project) => {
    const { modResults } = project;
    if (!START.test(modResults.contents)) throw new Error('The activity does not say how it starts');
    // A project that is generated over the last one has it all already.
    if (modResults.contents.includes(KEEP)) return project;
    modResults.contents = modResults.contents.replace(START, (start) => KEEP + start + FORGET);
    return project;
  });
