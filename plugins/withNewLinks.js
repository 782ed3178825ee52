const withMainActivityCode = require('./withMainActivityCode');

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

const RESULTS = `  private val earlyResults = mutableListOf<() -> Unit>()

  // A restored activity gets the result of a page above it as early: Razorpay's package may end the app.
  override fun onActivityResult(requestCode: Int, resultCode: Int, data: Intent?) {
    if (hasResumed) super.onActivityResult(requestCode, resultCode, data)
    else earlyResults += { onActivityResult(requestCode, resultCode, data) }
  }

  override fun onPostResume() {
    super.onPostResume()
    earlyResults.forEach { it() }
    earlyResults.clear()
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

const PLACE = /(?=^ *\/\*\*\n *\* Returns the name of the main component)/m;

/** Android restores an ended app with the link or the push that had started it, and passes a new one apart. */
module.exports = function withNewLinks(config) {
  return withMainActivityCode(config, [
    [/(?=import android\.os\.Build\n)/, IMPORT],
    [/(?=^ *super\.onCreate\(null\))/m, OLD_INTENT],
    [PLACE, METHODS],
    [PLACE, RESULTS],
  ]);
};
