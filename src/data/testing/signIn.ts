import axios from 'axios';

import { accountBaseURL } from '../requests/addresses';
import { persistAuthTokenPayload } from '../session/tokens';

/** Not by the app's own road: the sign-in of a former test may end meanwhile, and takes all requests along. */
const post = async (url: string, body: object) =>
  (await axios.post<{ data: unknown }>(accountBaseURL + url, body, { headers: { arcaptcha: 'test' } })).data.data;

const takeTokens = (data: unknown) => {
  if (!persistAuthTokenPayload(data)) throw new Error('Nobody has been signed in');
};

/** Signs somebody in at the local back-end who has nothing there yet. */
export const signIn = async (name = 'sara') => takeTokens(await post('/google-login', { user: { id: name, name } }));

/** The local back-end's user who has some of everything. */
export const signInWithRecords = async () => {
  const phone = { country_code: '+98', phone_no: '9120000001' };
  await post('/send-otp-phone', phone);
  takeTokens(await post('/one-click-phone', { ...phone, otp: '12345' }));
};
