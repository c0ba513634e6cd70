import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

const start = '    super.onCreate(null)\n';

const forgetOldLink = `    // brought back by Android or from the recent apps: its link has been followed
    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent.data = null
`;

/** Android hands a link out again whenever it brings back the app that the link had started. */
const withLinksOnce: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    if (contents.includes(forgetOldLink)) return mod;
    if (!contents.includes(start)) throw new Error('No place for the links in MainActivity');
    mod.modResults.contents = contents.replace(start, forgetOldLink + start);
    return mod;
  });

export default withLinksOnce;
