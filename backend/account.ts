import { Hono } from 'hono';

import {
  type Api,
  badRequest,
  type Body,
  type Ctx,
  currentUser,
  type Env,
  origin,
  readBody,
  reply,
  textOf,
  unauthorized,
} from './http.ts';
import { storePicture } from './pictures.ts';
import { sample } from './samples.ts';
import {
  addUser,
  endSignIn,
  issueTokens,
  removeUser,
  renewTokens,
  upgradeTokens,
  type User,
  userOfAccessToken,
  users,
} from './users.ts';

const CODE = '12345';

/** Addresses that have asked for a code and not used it yet. */
const pendingCodes = sample(() => new Set<string>());

type Address = { phone?: string; email?: string; countryCode?: string };

const addressOf = (body: Body): Address & { key: string } => {
  const email = textOf(body.email).toLowerCase();
  if (email) return { email, key: email };
  const countryCode = textOf(body.country_code) || '+98';
  const phone = textOf(body.phone_no).replace(/^0+/, '');
  return { phone, countryCode, key: countryCode + phone };
};

const ownerOf = ({ phone, email, countryCode }: Address): User | undefined =>
  users.value.find((user) =>
    email ? user.email.toLowerCase() === email : user.phone === phone && user.countryCode === countryCode,
  );

const sendCode = (key: string): void => {
  pendingCodes.value.add(key);
  console.log(`Code for ${key}: ${CODE}`);
};

const checkCode = (key: string, otp: string): void => {
  if (otp === '40100') throw unauthorized();
  if (otp === '50000') throw new Error('The test code 50000 lets the server fail');
  if (otp !== CODE || !pendingCodes.value.delete(key))
    throw badRequest('کد وارد شده درست نیست', 'The code is not right');
};

const requireCaptcha = (c: Ctx): void => {
  if (!c.req.header('arcaptcha')?.trim()) throw badRequest('تأیید امنیتی ناموفق بود', 'The security check failed');
};

const requestCode = async (c: Ctx): Promise<Response> => {
  requireCaptcha(c);
  const body = await readBody(c);
  const address = addressOf(body);
  const valid = address.email ? /^\S+@\S+\.\S+$/.test(address.email) : /^\d{6,14}$/.test(address.phone ?? '');
  if (!valid) throw badRequest('نشانی وارد شده درست نیست', 'This address is not valid');
  if (body.type === 'update' && !userOfAccessToken(c.req.header('authorization'))) throw unauthorized();
  sendCode(address.key);
  return reply(c);
};

const signInWithCode = async (c: Ctx): Promise<Response> => {
  requireCaptcha(c);
  const body = await readBody(c);
  const { key, ...address } = addressOf(body);
  checkCode(key, textOf(body.otp));
  const known = ownerOf(address);
  const user = known ?? addUser(address);
  const action = known ? 'login' : 'register';
  return reply(c, { ...issueTokens(user.id), ...(!address.phone?.endsWith('0') && { action }) });
};

const signInWithGoogle = async (c: Ctx): Promise<Response> => {
  const { user: account } = (await readBody(c)) as { user?: { id?: string; email?: string; name?: string } };
  const googleId = textOf(account?.id);
  if (!googleId) throw badRequest('ورود با گوگل ناموفق بود', 'Signing in with Google failed');
  const user =
    users.value.find((entry) => entry.googleId === googleId) ??
    addUser({
      googleId,
      email: textOf(account?.email),
      displayName: textOf(account?.name) || `user_${googleId.slice(0, 6)}`,
    });
  return reply(c, issueTokens(user.id));
};

const changeAddress = async (c: Ctx): Promise<Response> => {
  const user = currentUser(c);
  const body = await readBody(c);
  const { key, ...address } = addressOf(body);
  checkCode(key, textOf(body.otp));
  const owner = ownerOf(address);
  if (owner && owner !== user) {
    throw badRequest('این نشانی به حساب دیگری تعلق دارد', 'This address belongs to another account');
  }
  Object.assign(user, address);
  return reply(c);
};

const bearer = (c: Ctx) => c.req.header('authorization');

const signedIn = async (c: Ctx, next: () => Promise<void>): Promise<void> => {
  const user = userOfAccessToken(bearer(c));
  if (!user) throw unauthorized();
  c.set('user', user);
  await next();
};

export const identity = new Hono<Env>()
  .post('/send-otp-phone', requestCode)
  .post('/send-otp-email', requestCode)
  .post('/one-click-phone', signInWithCode)
  .post('/one-click-email', signInWithCode)
  .post('/google-login', signInWithGoogle)
  .post('/refresh-token', (c) => {
    const pair = renewTokens(bearer(c));
    if (!pair) throw unauthorized();
    return reply(c, pair);
  })
  .post('/upgrade-app-tokens', (c) => {
    const tokens = upgradeTokens(bearer(c));
    if (!tokens) throw unauthorized();
    return reply(c, tokens);
  })
  .post('/logout', (c) => {
    if (!endSignIn(bearer(c))) throw unauthorized();
    return reply(c);
  })
  .post('/apple-logout', (c) => reply(c))
  .post('/update-phone', signedIn, changeAddress)
  .post('/update-email', signedIn, changeAddress)
  .post('/delete', signedIn, (c) => {
    removeUser(currentUser(c).id);
    return reply(c);
  });

const AVATAR_SIZES = [16, 32, 64, 128, 256];

const avatarUrl = (c: Ctx, avatar: string): string => `${origin(c)}/cr-yrne/img/${avatar}`;

const profileOf = (c: Ctx, user: User) => {
  const { avatar, registeredOn } = user;
  return {
    id: user.id,
    user_id: user.id,
    user_login: user.login,
    display_name: user.displayName,
    first_name: user.displayName.split(' ')[0],
    last_name: user.displayName.split(' ')[1] ?? null,
    country_code: user.countryCode || null,
    phone_no: user.phone || null,
    user_email: user.email || null,
    identity_verified: false,
    email_verified: Boolean(user.email),
    phone_verified: Boolean(user.phone),
    identity_verified_on: null,
    email_verified_on: user.email ? registeredOn : null,
    phone_verified_on: user.phone ? registeredOn : null,
    registered_on: registeredOn,
    modified_on: registeredOn,
    avatar: avatar ? Object.fromEntries(AVATAR_SIZES.map((size) => [`s${size}`, avatarUrl(c, avatar)])) : null,
    urls: { user_url: `${origin(c)}/u/${user.login}` },
  };
};

export const profile = new Hono<Env>()
  .use(signedIn)
  .get('/me', (c) => reply(c, profileOf(c, currentUser(c))))
  .patch('/me', async (c) => {
    const name = textOf((await readBody(c)).display_name);
    if (name.length < 3 || name.length > 30) {
      throw badRequest('نام باید بین ۳ تا ۳۰ نویسه باشد', 'The name must have 3 to 30 characters');
    }
    const user = currentUser(c);
    user.displayName = name;
    return reply(c, profileOf(c, user));
  })
  .post('/avatar', async (c) => {
    const { image } = await readBody(c);
    if (!(image instanceof File)) throw badRequest('تصویری انتخاب نشده است', 'No picture was sent');
    currentUser(c).avatar = await storePicture(image);
    return reply(c);
  })
  .delete('/avatar', (c) => {
    delete currentUser(c).avatar;
    return reply(c);
  });

export const accountRoutes = (api: Api): void => {
  api.forUsers('post', '/my/change-password', async (c) => {
    const { old_password: old, new_password: next } = await readBody(c);
    const user = currentUser(c);
    if (textOf(old) !== user.password) throw badRequest('رمز عبور فعلی درست نیست', 'The current password is not right');
    if (!textOf(next)) throw badRequest('رمز عبور تازه را وارد کنید', 'Enter a new password');
    user.password = textOf(next);
    return reply(c);
  });
  api.forUsers('post', '/my/verify-phone-email', async (c) => {
    const body = await readBody(c);
    const text = textOf(body.phone_email);
    const address = addressOf(text.includes('@') ? { email: text } : { phone_no: text });
    const { key, ...fields } = address;
    if (body.code === undefined) sendCode(key);
    else {
      checkCode(key, textOf(body.code));
      Object.assign(currentUser(c), fields);
    }
    return reply(c);
  });
};
