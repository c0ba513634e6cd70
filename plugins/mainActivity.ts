import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

const creation = '  override fun onCreate(savedInstanceState: Bundle?) {\n';
const endOfCreation = '    super.onCreate(null)\n';

const forgetOldLink = `    // brought back by Android or from the recent apps: its link has been followed
    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent.data = null
`;

const hideRecentPicture = `    // an app that was left draws nothing more: its lock can't cover the amounts in the list of recent apps
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)
`;

const keepNewLink = `  // the link or notification that brings an ended app back comes before the script runs, which asks for it here
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`;

const openSiteOutside = `  // a page of the site that the app opens is for the browser: Android would hand its link back to the app
  override fun startActivity(intent: android.content.Intent) {
    if (intent.scheme == "https" && intent.resolveActivity(packageManager)?.packageName == packageName) {
      val anyPage = android.net.Uri.fromParts("https", "", null)
      intent.selector = android.content.Intent(intent.action, anyPage).addCategory(android.content.Intent.CATEGORY_BROWSABLE)
      intent.addFlags(android.content.Intent.FLAG_ACTIVITY_NEW_TASK)
    }
    super.startActivity(intent)
  }

`;

const additions = [
  { code: forgetOldLink, before: endOfCreation },
  { code: hideRecentPicture, before: endOfCreation },
  { code: keepNewLink, before: creation },
  { code: openSiteOutside, before: creation },
];

/** What the app needs of Android's own frame around it. */
const withOwnActivity: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    for (const { code, before } of additions) {
      const { contents } = mod.modResults;
      if (contents.includes(code)) continue;
      if (!contents.includes(before)) throw new Error(`MainActivity has no place for:\n${code}`);
      mod.modResults.contents = contents.replace(before, code + before);
    }
    return mod;
  });

export default withOwnActivity;
