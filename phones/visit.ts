import './native';
import '../index';

import { AppRegistry, type RootTag } from 'react-native';

import { getTabs } from '@/app/tabs/tabTable';
import { en } from '@/core/language/en';
import { fa } from '@/core/language/fa';
import { keepLastWords } from '@/core/utils/text';
import { apiLoginRequest, apiVerifyOtp } from '@/features/signIn/api';
import { completeSignIn } from '@/features/signIn/completeSignIn';
import { navigationRef } from '@/ui/navigation/navigationRef';

import { startClock } from './native/clock';
import { addFault } from './native/engine';
import { getSwipes, getTexts } from './native/views';
import { getParameters } from './pages';

const errorTexts = Object.entries(phone.language === 'fa' ? fa : en).flatMap(([key, text]) =>
  key.endsWith('_error') ? keepLastWords(text as string) : [],
);

const wait = (delay: number) => new Promise((done) => void setTimeout(done, delay));

const signIn = async () => {
  const address = { phone_no: '09120000001' };
  await apiLoginRequest({ address });
  completeSignIn((await apiVerifyOtp({ address, otp: '12345' })).data);
  await wait(1000);
};

const lookForErrors = () => {
  const texts = getTexts().join('\n');
  errorTexts.filter((text) => texts.includes(text)).forEach((text) => addFault(`The page says "${text}"`));
};

const open = async (title: string, name: string, params?: object) => {
  navigationRef.reset({ index: 0, routes: [{ name, params }] });
  await wait(1800);
  lookForErrors();
  for (const swipe of getSwipes()) {
    swipe();
    await wait(600);
    lookForErrors();
  }
  phone.opened(title);
};

const visit = async () => {
  AppRegistry.runApplication('main', { rootTag: 1 as unknown as RootTag, initialProps: {} });
  await wait(2500);
  await signIn();
  for (const { name } of getTabs(phone.language))
    await open(`${name} tab`, 'BottomTabs', { screen: 'TabsInner', params: { screen: name } });
  const parameters: Record<string, object | undefined> = await getParameters();
  for (const name of navigationRef.getRootState()!.routeNames) await open(name, name, parameters[name]);
};

startClock(addFault);
void visit().catch(addFault).then(phone.finished);
