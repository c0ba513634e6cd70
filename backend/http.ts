import { type Context, Hono } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

import type { User } from './users.ts';

export type Env = { Variables: { user: User | undefined } };
export type Ctx = Context<Env>;
type Answer = (c: Ctx) => Response | Promise<Response>;
type Method = 'get' | 'post' | 'patch' | 'delete';

/** A text in both languages: [Persian, English]. */
export type Words = readonly [fa: string, en: string];

/** Ends the request with an error reply. */
export class Refusal extends Error {
  readonly status: ContentfulStatusCode;
  readonly words: Words;

  constructor(status: ContentfulStatusCode, words: Words) {
    super(words[1]);
    this.status = status;
    this.words = words;
  }
}

export const unauthorized = () => new Refusal(401, ['دوباره وارد حساب خود شوید', 'Please sign in again']);
export const notFound = () => new Refusal(404, ['موردی پیدا نشد', 'Not found']);
export const badRequest = (fa: string, en: string) => new Refusal(400, [fa, en]);

export const inLanguage = (c: Ctx, words: Words): string => {
  return c.req.header('accept-language')?.startsWith('en') ? words[1] : words[0];
};

export const reply = (c: Ctx, data: object = { ok: true }, meta?: object): Response => {
  return c.json({ status: 'success', data, meta });
};

/** The address under which the caller reached this server, so that links work in a browser, an emulator and on a phone. */
export const origin = (c: Ctx): string => new URL(c.req.url).origin;

export const currentUser = (c: Ctx): User => {
  const user = c.get('user');
  if (!user) throw unauthorized();
  return user;
};

/** The parameter of a path; an encoded one arrives decoded. */
export const param = (c: Ctx, name: string): string => c.req.param(name) ?? '';

export type Body = Record<string, unknown>;

export const readBody = async (c: Ctx): Promise<Body> => {
  const type = c.req.header('content-type') ?? '';
  const body: unknown = type.includes('form') ? await c.req.parseBody() : await c.req.json().catch(() => ({}));
  return typeof body === 'object' && body !== null ? (body as Body) : {};
};

export const textOf = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value).trim() : '';

/** Numbers of a query such as `ids=79,20`. */
export const idsOf = (text: string | undefined): number[] => (text ?? '').split(',').filter(Boolean).map(Number);

/** Page `page` (from 1) of a list; empty after the last one. */
export const pageOf = <T>(c: Ctx, rows: T[], size: number): T[] => {
  const page = Math.max(Math.floor(Number(c.req.query('page') ?? 1)) || 1, 1);
  return rows.slice((page - 1) * size, page * size);
};

/** The routes of the data API: `pub` without a user, `user` with one, `either` in both forms. */
export class Api {
  readonly pub = new Hono<Env>();
  readonly signedIn = new Hono<Env>();

  forGuests(method: Method, path: string, answer: Answer): void {
    this.pub[method](path, answer);
  }

  forUsers(method: Method, path: string, answer: Answer): void {
    this.signedIn[method](path, answer);
  }

  forAll(method: Method, path: string, answer: Answer): void {
    this.forGuests(method, path, answer);
    this.forUsers(method, path, answer);
  }
}
