import { accountBaseURL } from '../requests/addresses';
import { Post } from '../requests/http';
import { persistAuthTokenPayload } from '../session/tokens';

/** Signs somebody in at the local back-end who has nothing there yet. */
export const signIn = async (name = 'sara') => {
  const body = { user: { id: name, name } };
  const { data } = await Post({ url: '/google-login', customBaseUrl: accountBaseURL, body }).promise;
  if (!persistAuthTokenPayload(data)) throw new Error('Nobody has been signed in');
};
