import { writeFileSync } from 'node:fs';

import { type ConfigPlugin, IOSConfig, withDangerousMod, withPodfile } from 'expo/config-plugins';

// Firebase as Swift packages needs dynamic frameworks, which other native modules do not bear. And the app asks nobody
// whether it may track them, so it takes no advertising id.
const podSettings = '$RNFirebaseDisableSPM = true\n$RNFirebaseAnalyticsWithoutAdIdSupport = true\n';

const targetStart = /use_expo_modules!.*\n/;
// RNFBAnalytics has Swift code, which takes static libraries only as modules
const moduleSetting = "  current_target_definition.set_use_modular_headers_for_pod('RNFBApp', true)\n";

const withPodSettings: ConfigPlugin = (config) =>
  withPodfile(config, (mod) => {
    const { contents } = mod.modResults;
    if (contents.startsWith(podSettings)) return mod;
    if (!targetStart.test(contents)) throw new Error("No place for Firebase's settings in the Podfile");
    mod.modResults.contents = podSettings + contents.replace(targetStart, (start) => start + moduleSetting);
    return mod;
  });

const launch = /didFinishLaunchingWithOptions launchOptions:[^{]*\{\n/;

/** Firebase's own plugin looks for a line that Expo has moved into SceneDelegate. It is content with a call that stands. */
const withFirebaseStart: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'ios',
    (mod) => {
      const { path, contents } = IOSConfig.Paths.getAppDelegate(mod.modRequest.projectRoot);
      if (contents.includes('FirebaseApp.configure()')) return mod;
      if (!launch.test(contents)) throw new Error(`No place for Firebase's start in ${path}`);
      writeFileSync(
        path,
        contents.replace(launch, (start) => `${start}    FirebaseApp.configure()\n`),
      );
      return mod;
    },
  ]);

/** Its modules are built in every case; without the service files only the start is left out. */
const withFirebase: ConfigPlugin<{ hasServiceFiles: boolean }> = (config, { hasServiceFiles }) =>
  hasServiceFiles ? withFirebaseStart(withPodSettings(config)) : withPodSettings(config);

export default withFirebase;
