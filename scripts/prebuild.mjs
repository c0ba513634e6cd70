// The native projects are generated, never committed. This generates them twice, as a newcomer's and with every setting,
// and looks for what the phones need: a library's plugin that finds no place for its change only says so.
import { spawn } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

const sources = ['package.json', 'app.config.ts', 'tsconfig.json', 'index.ts', 'assets', 'plugins', 'src'];

const podfile = 'ios/Podfile';
const podSettings = 'ios/Podfile.properties.json';
const start = 'ios/Qevlora/AppDelegate.swift';
const rights = 'ios/Qevlora/Qevlora.entitlements';
const info = 'ios/Qevlora/Info.plist';
const manifest = 'android/app/src/main/AndroidManifest.xml';
const activity = 'android/app/src/main/java/app/qevlora/MainActivity.kt';
const application = 'android/app/src/main/java/app/qevlora/MainApplication.kt';
const httpClients = 'android/app/src/main/java/app/qevlora/HttpClients.kt';
const styles = 'android/app/src/main/res/values/styles.xml';
const icon = 'android/app/src/main/res/drawable-mdpi/notification_icon.png';

const denied = (permission) => [manifest, `android:name="${permission}" tools:node="remove"`];
const inEveryBuild = [
  [podfile, '$RNFirebaseDisableSPM = true\n'],
  [podfile, "set_use_modular_headers_for_pod('RNFBApp', true)"],
  [podSettings, '"ios.useFrameworks": "static"'],
  [podSettings, 'RNFBApp'],
  [info, 'NSFaceIDUsageDescription'],
  // iOS ends an app whose web pages save a picture or film without them
  [info, 'NSPhotoLibraryAddUsageDescription'],
  [info, 'NSMicrophoneUsageDescription'],
  [info, 'ExpoLocalization_supportsRTL</key>\n    <false/>'],
  [icon, 'PNG'],
  [manifest, '<data android:scheme="qevlora"/>'],
  [activity, 'intent.data = null'],
  [activity, 'setIntent(intent)\n    super.onNewIntent(intent)'],
  [activity, 'setRecentsScreenshotEnabled(false)'],
  [activity, 'intent.selector = '],
  [application, 'setUpHttpClients(this)'],
  [httpClients, 'fun setUpHttpClients('],
  [styles, 'enforceNavigationBarContrast" tools:targetApi="29">false'],
  [manifest, 'android:supportsRtl="false"'],
  denied('android.permission.RECORD_AUDIO'),
  denied('android.permission.SCHEDULE_EXACT_ALARM'),
  denied('android.permission.ACCESS_NOTIFICATION_POLICY'),
  denied('android.permission.RECEIVE_BOOT_COMPLETED'),
  denied('android.permission.FOREGROUND_SERVICE'),
];

const onlyWithSettings = [
  [start, 'import FirebaseCore'],
  [start, 'FirebaseApp.configure()\n    let delegate'],
  [rights, 'aps-environment'],
  [info, '<string>remote-notification</string>'],
  [manifest, 'default_notification_icon" android:resource="@drawable/notification_icon"'],
  ['android/app/build.gradle', 'com.google.gms.google-services'],
  [rights, '<string>applinks:site.example</string>'],
  [manifest, 'android:host="site.example" android:pathPattern="/.*breaking'],
  [info, '<string>com.googleusercontent.apps.1-a</string>'],
  ['android/app/build.gradle', 'sentry.gradle'],
];

const googleServices = {
  project_info: { project_number: '1', project_id: 'example' },
  client: [
    { client_info: { mobilesdk_app_id: '1:1:android:1', android_client_info: { package_name: 'app.qevlora' } } },
  ],
};
const plist = '<plist version="1.0"><dict><key>BUNDLE_ID</key><string>app.qevlora</string></dict></plist>';

const builds = {
  newcomer: { settings: {}, files: {}, has: inEveryBuild, lacks: onlyWithSettings },
  complete: {
    settings: {
      QEVLORA_SITE_HOST: 'https://site.example',
      QEVLORA_GOOGLE_IOS_CLIENT_ID: '1-a.apps.googleusercontent.com',
      SENTRY_ORG: 'example',
      SENTRY_PROJECT: 'example',
      SENTRY_AUTH_TOKEN: 'example',
    },
    files: { 'google-services.json': JSON.stringify(googleServices), 'GoogleService-Info.plist': plist },
    has: [...inEveryBuild, ...onlyWithSettings],
    lacks: [],
  },
};

const ownSettings = /^(QEVLORA|SENTRY)_/;
const environment = Object.fromEntries(Object.entries(process.env).filter(([name]) => !ownSettings.test(name)));

const prebuild = (folder, settings) =>
  new Promise((done, fail) => {
    const args = [path.resolve('node_modules/expo/bin/cli'), 'prebuild', '--no-install', '--platform', 'all'];
    const env = {
      ...environment,
      CI: '1',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      NODE_NO_WARNINGS: '1',
      ...settings,
    };
    const child = spawn(process.execPath, args, { cwd: folder, env });
    let output = '';
    const keep = (chunk) => (output += chunk);
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    child.on('error', fail);
    child.on('close', (code) => (code ? fail(new Error(output)) : done(output)));
  });

const findFaults = async ({ settings, files, has, lacks }) => {
  const folder = mkdtempSync(path.join(tmpdir(), 'qevlora-native-'));
  try {
    for (const each of sources) cpSync(each, path.join(folder, each), { recursive: true });
    for (const [name, content] of Object.entries(files)) writeFileSync(path.join(folder, name), content);
    symlinkSync(path.resolve('node_modules'), path.join(folder, 'node_modules'));
    const output = await prebuild(folder, settings);
    const contains = ([file, text]) =>
      existsSync(path.join(folder, file)) && readFileSync(path.join(folder, file), 'latin1').includes(text);
    return [
      // all but the steps, "- Running prebuild" and "✔ Finished prebuild", are complaints
      ...output.split('\n').filter((line) => line.trim() && !/^(-|✔) /.test(line)),
      ...has.filter((each) => !contains(each)).map(([file, text]) => `${file} lacks ${text}`),
      ...lacks.filter(contains).map(([file, text]) => `${file} has ${text}`),
    ];
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
};

const faults = await Promise.all(
  Object.entries(builds).map(async ([name, build]) => (await findFaults(build)).map((fault) => `${name}: ${fault}`)),
);
for (const fault of faults.flat()) console.error(fault);
process.exitCode = faults.flat().length ? 1 : 0;
