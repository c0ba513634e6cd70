import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { getToldMessage } from '@/data/requests/errors';
import { type PictureSource, shrinkPicture } from '@/platform/imagePicker';
import { useAskForPicture } from '@/ui/modals/useAskForPicture';

import { apiUploadTopicImage, apiVerifyTopicImage } from './api';
import type { KeptPicture } from './topicDraft';

export const MOST_PICTURES = 3;

const messages = {
  verifying: 'در حال بررسی تصویر...',
  rejected: 'تصویر تأیید نشد. لطفاً تصویر دیگری انتخاب کنید.',
  uploading: 'در حال آپلود تصویر...',
  uploaded: 'آپلود با موفقیت انجام شد.',
  failed: 'خطا در فرآیند آپلود. لطفاً دوباره تلاش کنید.',
};
const CHECK_FAILED = 'خطا در فرآیند تأیید تصویر. لطفاً دوباره تلاش کنید.';

type Progress = {
  /** The server checks a picture before it takes it; a refused one is checked again, a failed one only sent again. */
  state: keyof typeof messages;
  /** What there is to say about its state. */
  message: string;
  /** How much has been sent, in percent. */
  progress: number;
};

export type TopicPicture = KeptPicture & Progress;

const enter = (state: Progress['state'], message = messages[state]): Progress => ({
  state,
  message,
  progress: state === 'uploaded' ? 100 : 0,
});

type Work = {
  /** Where the copy lies that is sent. */
  copy: Promise<string>;
  /** Aborted when the picture is removed. */
  life: AbortController;
  isRunning: boolean;
};

type Change = (next: (pictures: KeptPicture[]) => KeptPicture[]) => void;

/**
 * The pictures of a text that is being written: each is checked and sent by itself while the writing goes on. Those that
 * had not arrived when the page was left go on when it opens.
 */
export const useImageUpload = (kept: KeptPicture[], keep: Change) => {
  const askForPicture = useAskForPicture('back');
  const [progress, setProgress] = useState<Record<string, Progress>>({});
  const [isChooserOpen, setChooserOpen] = useState(false);
  const isChoosing = useRef(false);
  const works = useRef(new Map<string, Work>());

  const show = (uri: string, next: Progress) => setProgress((all) => ({ ...all, [uri]: next }));

  const upload = async (uri: string, { copy, life }: Work) => {
    show(uri, enter('uploading'));
    try {
      const link = await apiUploadTopicImage({
        uri: await copy,
        signal: life.signal,
        progress: ({ loaded, total }) =>
          total && show(uri, { ...enter('uploading'), progress: Math.round((loaded / total) * 100) }),
      });
      if (link) keep((all) => all.map((picture) => (picture.uri === uri ? { ...picture, link } : picture)));
      else show(uri, enter('failed'));
    } catch (failure) {
      show(uri, enter('failed', getToldMessage(failure) || undefined));
    }
  };

  const verify = async (uri: string, work: Work) => {
    show(uri, enter('verifying'));
    try {
      const { isApproved, message } = await apiVerifyTopicImage(await work.copy, work.life.signal);
      if (isApproved) await upload(uri, work);
      else show(uri, enter('rejected', message || undefined));
    } catch {
      show(uri, enter('rejected', CHECK_FAILED));
    }
  };

  /** One check or upload of a picture at a time, however often it is asked for. */
  const run = async (step: typeof verify, uri: string) => {
    const work = works.current.get(uri) ?? {
      copy: shrinkPicture({ uri }),
      life: new AbortController(),
      isRunning: false,
    };
    if (work.isRunning) return;
    works.current.set(uri, work);
    work.isRunning = true;
    await step(uri, work);
    work.isRunning = false;
  };

  const begin = useEffectEvent(() => {
    for (const { uri, link } of kept) if (!link && !works.current.has(uri)) void run(verify, uri);
  });
  useEffect(() => begin(), [kept]);

  return {
    pictures: kept.map((picture): TopicPicture => ({
      ...picture,
      ...(picture.link ? enter('uploaded') : (progress[picture.uri] ?? enter('verifying'))),
    })),
    isChooserOpen,
    setChooserOpen,
    addPicture: async (source: PictureSource) => {
      if (isChoosing.current || kept.length >= MOST_PICTURES) return;
      isChoosing.current = true;
      const chosen = await askForPicture(source);
      isChoosing.current = false;
      if (!chosen) return;
      keep((all) => [...all, { uri: chosen.uri }]);
      setChooserOpen(false);
    },
    removePicture: ({ uri }: KeptPicture) => {
      works.current.get(uri)?.life.abort();
      keep((all) => all.filter((picture) => picture.uri !== uri));
    },
    tryAgain: ({ uri, state }: TopicPicture) => {
      if (state === 'rejected') void run(verify, uri);
      else if (state === 'failed') void run(upload, uri);
    },
  };
};
