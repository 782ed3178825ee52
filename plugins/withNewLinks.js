const { withMainActivity } = require('expo/config-plugins');

const IMPORT = 'import android.content.Intent\n';

const METHODS = `  private var hasResumed = false

  override fun onResume() {
    super.onResume()
    hasResumed = true
  }

  // Android passes a link to a restored activity before that resumes. Nothing takes it yet, and
  // Branch's SDK may end the app. Later, both React Native and Branch read it from the intent.
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    if (hasResumed) super.onNewIntent(intent)
  }

`;

// After a crash or a restart of the phone, the recent apps start it anew with its old intent. The extras
// are those of a push.
const OLD_INTENT = `    val isFromRecentApps = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromRecentApps) { // it was opened before
      intent.data = null
      intent.replaceExtras(Bundle())
    }
`;

const CHANGES = [
  [/(?=import android\.os\.Build\n)/, IMPORT],
  [/(?=^ *super\.onCreate\(null\))/m, OLD_INTENT],
  [/(?=^ *\/\*\*\n *\* Returns the name of the main component)/m, METHODS],
];

/** Android restores an ended app with the link or the push that had started it, and passes a new one apart. */
module.exports = function withNewLinks(config) {
  return withMainActivity(config, (project) => {
    // Prebuild may run over an existing project.
    if (project.modResults.contents.includes(METHODS)) return project;
    for (const [place, code] of CHANGES) {
      const { contents } = project.modResults;
      if (!place.test(contents)) throw new Error('MainActivity has no place for new links.');
      project.modResults.contents = contents.replace(place, code);
    }
    return project;
  });
};
