import { existsSync } from 'node:fs';

import type { ExpoConfig } from 'expo/config';

import type { Config } from './src/core/config';

const env = process.env;
const host = env.QEVLORA_HOST ?? 'http://localhost:8090';

const settings: Config = {
  dataHost: env.QEVLORA_DATA_HOST ?? host,
  identityHost: env.QEVLORA_IDENTITY_HOST ?? host,
  searchHost: env.QEVLORA_SEARCH_HOST ?? host,
  realtimeHost: env.QEVLORA_REALTIME_HOST ?? host.replace(/^http/, 'ws'),
  imageHost: env.QEVLORA_IMAGE_HOST ?? host,
  siteHost: env.QEVLORA_SITE_HOST ?? host,
  hubHost: env.QEVLORA_HUB_HOST ?? host,
  shortLinkHost: env.QEVLORA_SHORT_LINK_HOST ?? host,
  technicalChartUrl: env.QEVLORA_TECHNICAL_CHART_URL ?? `${host}/technical-chart`,
  storeFlavour: env.QEVLORA_STORE_FLAVOUR ?? 'direct',
  googleWebClientId: env.QEVLORA_GOOGLE_WEB_CLIENT_ID ?? '',
  googleIosClientId: env.QEVLORA_GOOGLE_IOS_CLIENT_ID ?? '',
  captchaHeader: env.QEVLORA_CAPTCHA_HEADER ?? 'local',
  captchaToken: env.QEVLORA_CAPTCHA_TOKEN ?? 'local',
  reservedPhone: env.QEVLORA_RESERVED_PHONE ?? '',
  errorReportDsn: env.QEVLORA_ERROR_REPORT_DSN ?? '',
};

// A newcomer has no Firebase project yet: without its two service files the app builds and runs, only without push.
const firebase = { android: './google-services.json', ios: './GoogleService-Info.plist' };
const hasFirebase = existsSync(firebase.android) && existsSync(firebase.ios);

// Pages of the site that src/app/links/deepLinks.ts can show; all others stay in the browser. iPhones read the same
// choice from the site itself: see docs/phones.md.
const linkPaths = ['/.*breaking.*/..*', '/.*openWidget/..*', '/.*open_widget/..*'];
const site = new URL(settings.siteHost);
// phones ask the site whether the app belongs to it, which a local host can't answer
const hasWebLinks = site.protocol === 'https:' && /\.[a-z][a-z\d-]+$/.test(site.hostname);

const font = {
  vazirmatn: (weight: string) => `node_modules/vazirmatn/fonts/ttf/Vazirmatn-${weight}.ttf`,
  vazir: (weight: string) => `node_modules/vazir-font/dist/UI/Vazir-${weight}-UI.ttf`,
  persianDigits: (weight: string) =>
    `node_modules/vazir-font/dist/UI/Farsi-Digits-Without-Latin/Vazir-${weight}-FD-WOL-UI.ttf`,
};
const vazirWeights = ['Thin', 'Light', 'Regular', 'Medium', 'Bold', 'Black'];
// built into the app, so that texts never wait for them; src/platform/fonts.web.ts lists the same for the browser
const fonts = [
  ...['Regular', 'Medium', 'SemiBold', 'Bold', 'ExtraBold', 'Black'].map(font.vazirmatn),
  ...vazirWeights.map(font.vazir),
  ...vazirWeights.map(font.persianDigits),
];

const notificationIcon = { name: 'notification_icon', path: './assets/notification.png', type: 'small' };

// error reports name lines of the source once its maps are uploaded, which needs all three
const { SENTRY_ORG: organization, SENTRY_PROJECT: project, SENTRY_AUTH_TOKEN: sentryToken } = env;
const uploadsSourceMaps = organization && project && sentryToken;

/** Shops take each number once: raise it for every build that goes there. */
const buildNumber = 1;

const plugin = (name: string, options: object): [string, object] => [name, options];

const config: ExpoConfig = {
  name: 'Qevlora',
  slug: 'qevlora',
  scheme: 'qevlora',
  version: '1.0.0',
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  primaryColor: '#0F766E',
  icon: './assets/icon.png',
  ios: {
    bundleIdentifier: 'app.qevlora',
    buildNumber: String(buildNumber),
    // whoever holds a picture of a web page can save it, and iOS ends an app that does not say why
    infoPlist: {
      NSPhotoLibraryAddUsageDescription: 'برای ذخیره تصویرهای صفحه‌های وب.\nTo save pictures of web pages.',
      ...(hasFirebase && { UIBackgroundModes: ['remote-notification'] }),
    },
    supportsTablet: false, // pages measure a phone: iPads run the app as an iPhone's
    ...(hasWebLinks && { associatedDomains: [`applinks:${site.hostname}`] }),
    ...(hasFirebase && {
      googleServicesFile: firebase.ios,
      entitlements: { 'aps-environment': 'development' }, // Xcode turns it into "production" for the shop
    }),
  },
  android: {
    package: 'app.qevlora',
    versionCode: buildNumber,
    adaptiveIcon: { foregroundImage: './assets/icon-foreground.png', backgroundColor: '#10171F' },
    ...(hasFirebase && { googleServicesFile: firebase.android }),
    ...(hasWebLinks && {
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          category: ['BROWSABLE', 'DEFAULT'],
          data: linkPaths.map((pathPattern) => ({ scheme: 'https', host: site.hostname, pathPattern })),
        },
      ],
    }),
    // libraries bring these along; nothing in the app needs them
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.SCHEDULE_EXACT_ALARM',
      'android.permission.ACCESS_NOTIFICATION_POLICY',
      'android.permission.RECEIVE_BOOT_COMPLETED',
      'android.permission.FOREGROUND_SERVICE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
    ],
  },
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  extra: settings,
  plugins: [
    ['expo-splash-screen', { image: './assets/splash.png', imageWidth: 160, backgroundColor: '#10171F' }],
    [
      'expo-build-properties',
      {
        android: { minSdkVersion: 26 },
        ios: {
          useFrameworks: 'static',
          forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBInAppMessaging', 'RNFBMessaging'],
        },
      },
    ],
    ['expo-font', { fonts }],
    'expo-secure-store',
    // screens turn their rows round themselves
    ['expo-localization', { supportsRTL: false }],
    ...(hasFirebase
      ? [
          '@react-native-firebase/app',
          // its path is not read: the picture is made below, under the name that this plugin expects
          plugin('@react-native-firebase/messaging', { android: { notificationIcon: notificationIcon.path } }),
        ]
      : []),
    // the later plugin runs first: Firebase's own finds its work done
    ['./plugins/firebase', { hasServiceFiles: hasFirebase }],
    './plugins/mainActivity',
    './plugins/mainApplication',
    // the strip behind its buttons is the page's own colour
    ['expo-navigation-bar', { enforceContrast: false }],
    ['react-native-notify-kit', { android: { icons: [notificationIcon] } }],
    // both languages in one: a Persian translation of its own would make iPhones turn the whole layout round
    [
      'expo-local-authentication',
      { faceIDPermission: 'قفل برنامه با تشخیص چهره باز می‌شود.\nUnlock the app with your face.' },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: 'برای پروفایل یا موضوع خود عکسی انتخاب کنید.\nChoose a picture for your profile or a topic.',
        cameraPermission: 'برای پروفایل یا موضوع خود عکس بگیرید.\nTake a picture for your profile or a topic.',
        // web pages film with it; the app itself does not
        microphonePermission: 'برای ویدیویی که در یک صفحه وب می‌گیرید.\nFor a video that you take in a web page.',
      },
    ],
    ...(uploadsSourceMaps ? [plugin('@sentry/react-native', { organization, project })] : []),
    ...(settings.googleIosClientId
      ? [
          plugin('@react-native-google-signin/google-signin', {
            iosUrlScheme: settings.googleIosClientId.split('.').toReversed().join('.'),
          }),
        ]
      : []),
  ],
};

export default config;
