/*
 * Compares the English and Persian tables with each other and checks the spelling of the Persian
 * one. Both are first flattened into sorted pairs of key and text, so a failing check shows the
 * keys concerned.
 */
import { en } from './en';
import { fa } from './fa';

/**
 * The one nested group gets dotted keys. Sorting makes the order in which the two tables list
 * their texts irrelevant.
 */
const flatten = ({ notifications_copy, ...texts }: typeof en) =>
  Object.entries({
    ...texts,
    ...Object.fromEntries(Object.entries(notifications_copy).map(([key, text]) => [`notifications_copy.${key}`, text])),
  }).sort(([a], [b]) => (a < b ? -1 : 1));

const english = flatten(en);
const persian = flatten(fa);
/**
 * The key stays beside its placeholders, so a text that one table lacks fails the comparison too.
 * Placeholders must also come in the same order.
 */
const getPlaceholders = ([key, text]: [string, string]) => [key, text.match(/\{\w+\}/g)];
const isEmpty = ([, text]: [string, string]) => !text.trim();

test('both languages have the same texts with the same placeholders', () => {
  expect(persian.map(getPlaceholders)).toEqual(english.map(getPlaceholders));
});

test('no text is empty, except the end of the English terms line', () => {
  expect(english.filter(isEmpty)).toEqual([['login_role_3', '']]);
  expect(persian.filter(isEmpty)).toEqual([]);
});

test('Persian is written with Persian letters', () => {
  expect(persian.filter(([, text]) => /[يكىة]/.test(text))).toEqual([]);
});

test('each Persian word has one spelling', () => {
  // The lookaheads spare the accepted spelling, which begins with the refused one.
  const others = /تایید|لطفا(?!ً)|بعدا(?!ً)|سوال|تحت نظر|یک ساعته|گفتگو|پورتفو(?!لیو)/;
  expect(persian.filter(([, text]) => others.test(text))).toEqual([]);
});
