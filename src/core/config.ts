import Constants from 'expo-constants';

/** The build's settings, filled by app.config.ts from the environment. README.md lists them with their meaning. */
export type Config = {
  dataHost: string;
  identityHost: string;
  searchHost: string;
  realtimeHost: string;
  imageHost: string;
  siteHost: string;
  hubHost: string;
  shortLinkHost: string;
  technicalChartUrl: string;
  storeFlavour: string;
  googleWebClientId: string;
  googleIosClientId: string;
  captchaHeader: string;
  captchaToken: string;
  reservedPhone: string;
  errorReportDsn: string;
};

export const config = Constants.expoConfig?.extra as Config;
