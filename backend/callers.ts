import type { Ctx } from './http.ts';

// Some public reads answer for the user although they carry no token: whoever last signed a call on the same device.
const lastUsers = new Map<string, number>();

const deviceOf = (c: Ctx): string => `${c.req.header('user-agent')} ${c.req.header('device-name')}`;

export const rememberCaller = (c: Ctx, userId: number) => lastUsers.set(deviceOf(c), userId);
export const callerOf = (c: Ctx): number | undefined => c.get('user')?.id ?? lastUsers.get(deviceOf(c));
