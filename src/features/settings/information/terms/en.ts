import type { Block } from './blocks';

export const englishTerms: Block[] = [
  {
    text: 'Thank you for choosing Qevlora. This short text says which rules apply when you use it, and what we do with your data.',
  },
  { heading: 'Terms of service' },
  {
    list: [
      'Your use of Qevlora must comply with the laws of your country.',
      'Qevlora may show advertisements in the app and on its own channels.',
      'You alone are responsible for your investments.',
      'Electronic publications may reuse our content if they name the source.',
      'Printed works may reuse it only with a written licence, and must name the source.',
      'Qevlora is a source of information. It does not buy or sell anything for you.',
    ],
  },
  { heading: 'Privacy policy' },
  { text: 'You can follow prices without an account. We keep personal data only where a feature of the app needs it.' },
  { text: 'We do not sell your personal data, and share it only as described here.' },
  { text: 'By using Qevlora you agree to this policy.' },
  { heading: 'Definitions' },
  { text: 'Account: what you create with your phone number, e-mail address or Google account.' },
  { text: 'Device: the phone, tablet or computer on which you use Qevlora.' },
  {
    text: 'Personal information: data that tells who you are, such as your phone number, e-mail address, name and picture.',
  },
  { text: 'Service: the Qevlora app and everything you reach through it.' },
  { text: 'Service provider: companies that help us run servers, send messages and receive error reports.' },
  {
    text: 'Usage data: data that arises while you use the app, such as the model of your device and the version of the app.',
  },
  { heading: 'Which data we collect' },
  { heading: 'Personal information' },
  {
    text: 'Your phone number or e-mail address, the name and picture that you choose, and what you create in your account: watchlists, portfolios, alarms, comments and messages.',
  },
  { heading: 'Usage data' },
  {
    text: 'The name and model of your device, its system, language and internet address, and the version of the app reach our servers with each request.',
  },
  {
    text: 'If you turn notifications on we also receive the address of your device for them, and if something goes wrong a technical report.',
  },
  { heading: 'What we use it for' },
  { text: 'We use this data to:' },
  {
    list: [
      'sign you in and keep your account',
      'show your watchlists and portfolios on all your devices',
      'send the price alarms and notifications that you asked for',
      'answer your questions and requests',
      'find and correct errors',
      'prevent misuse',
    ],
  },
  { heading: 'Holding personal information' },
  {
    text: 'We keep your data for as long as you have an account. You can ask for your account and its data to be deleted at any time.',
  },
  { heading: 'Security of personal information' },
  {
    text: 'Data is encrypted on its way, and the PIN of the app never leaves your device. Still, nothing on the internet is perfectly safe.',
  },
  { heading: 'Links to other websites' },
  { text: 'Qevlora links to other websites. They are responsible for their own content and privacy.' },
  { heading: 'Changes to this policy' },
  { text: 'When this text changes, the new version appears on this page and applies from then on.' },
  { heading: 'Sources of data' },
  { text: 'Prices and charts are taken from large exchanges such as Binance, BitMEX and Coinbase, and processed.' },
  {
    text: 'As they come from outside, we cannot guarantee that they are always right, and take no responsibility for losses from trades made at these rates.',
  },
  { heading: 'Images that you upload' },
  {
    text: 'We store them to share your content with the community. They are shown publicly, are not used for advertising, and are sent encrypted.',
  },
  { heading: 'Your consent' },
  { text: 'By uploading an image you agree to this.' },
  { heading: 'Your rights' },
  {
    text: 'You may ask to see or delete your data. After such a request it is removed within 30 days, except where the law requires us to keep it.',
  },
];
