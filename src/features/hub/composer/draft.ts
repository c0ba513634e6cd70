import { ANALYSIS } from '../rows/categories';
import type { KeptPicture } from './topicDraft';

export const SHORTEST_TEXT = 150;

const problems = {
  title: 'عنوان را وارد کنید',
  text: 'موضوع را وارد کنید',
  length: 'حداقل ۱۵۰ کاراکتر باید وارد کنید',
  category: 'دسته‌بندی را وارد کنید',
  picture: 'حداقل یک عکس باید انتخاب شود',
  upload: 'حداقل یک عکس باید کامل آپلود شود',
};

type Draft = {
  text: string;
  isIdea: boolean;
  pictures: readonly { state: string }[];
};

const findTextProblem = (text: string) => {
  if (!text.trim()) return problems.text;
  return text.length < SHORTEST_TEXT ? problems.length : undefined;
};

/** Why the text cannot go on to its preview yet. */
export const findDraftProblem = ({ text, isIdea, pictures }: Draft) => {
  const textProblem = findTextProblem(text);
  if (textProblem || !isIdea) return textProblem;
  if (!pictures.length) return problems.picture;
  return pictures.some(({ state }) => state === 'uploaded') ? undefined : problems.upload;
};

export type FinishedTopic = { title: string; text: string; categoryId: number };

/** Why a topic cannot be published yet. */
export const findTopicProblem = ({ title, text, categoryId }: FinishedTopic, pictureCount: number) => {
  if (!title.trim()) return problems.title;
  const textProblem = findTextProblem(text);
  if (textProblem) return textProblem;
  if (!categoryId) return problems.category;
  return categoryId === ANALYSIS && !pictureCount ? problems.picture : undefined;
};

/** The text as the forum takes it, with the pictures that have arrived there. */
export const writeMarkup = (text: string, pictures: Pick<KeptPicture, 'link'>[]) =>
  `${text} ${pictures.flatMap(({ link }) => link ?? []).join(' ')}`;
