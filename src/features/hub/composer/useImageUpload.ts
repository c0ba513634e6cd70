import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { checkJwtIsExist } from '@/core/utils/account';
import { CANCELLED, getToldMessage } from '@/data/requests/errors';
import { type PictureSource, shrinkPicture } from '@/platform/imagePicker';
import { useRescuedPicture } from '@/ui/modals/awaitedPicture';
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
  /** Aborted when the picture is removed. */
  life: AbortController;
  isApproved: boolean;
  /** Gives the picture in the forum's markup; there is none after a failure. */
  sending?: Promise<string>;
};

type Change = (next: (pictures: KeptPicture[]) => KeptPicture[]) => void;

/**
 * The pictures of a text that is being written: each is checked and sent by itself while the writing goes on. Those that
 * had not arrived when the page was left go on when it opens. The subject is that of the text.
 */
export const useImageUpload = (subject: string, kept: KeptPicture[], keep: Change) => {
  const askForPicture = useAskForPicture('back', subject);
  const [progress, setProgress] = useState<Record<string, Progress>>({});
  const [isChooserOpen, setChooserOpen] = useState(false);
  const isChoosing = useRef(false);
  const works = useRef(new Map<string, Work>());
  const stopWaiting = useRef(() => {});
  const [isWaiting, setWaiting] = useState(false);

  const show = (uri: string, next: Progress) => setProgress((all) => ({ ...all, [uri]: next }));

  /** Shows why a picture did not get there, and gives what its writer is told who wants to publish. */
  const fail = (uri: string, state: 'rejected' | 'failed', message?: string, failure?: unknown) => {
    const shown = enter(state, message || undefined);
    show(uri, shown);
    // that the sign-in has ended matters more
    return failure && !checkJwtIsExist() ? failure : { message: shown.message };
  };

  const verify = async (uri: string, copy: string, { signal }: AbortController) => {
    const reply = await apiVerifyTopicImage(copy, signal).catch((failure: unknown) => {
      throw fail(uri, 'rejected', CHECK_FAILED, failure);
    });
    if (!reply.isApproved) throw fail(uri, 'rejected', reply.message);
  };

  const upload = async (uri: string, copy: string, { signal }: AbortController) => {
    show(uri, enter('uploading'));
    const link = await apiUploadTopicImage({
      uri: copy,
      signal,
      progress: ({ loaded, total }) =>
        total && show(uri, { ...enter('uploading'), progress: Math.round((loaded / total) * 100) }),
    }).catch((failure: unknown) => {
      throw fail(uri, 'failed', getToldMessage(failure), failure);
    });
    if (!link) throw fail(uri, 'failed');
    show(uri, enter('uploaded'));
    keep((all) => all.map((picture) => (picture.uri === uri ? { ...picture, link } : picture)));
    return link;
  };

  const sendAnew = async (uri: string, work: Work) => {
    show(uri, enter(work.isApproved ? 'uploading' : 'verifying'));
    // the copy of an earlier try may be gone
    const copy = await shrinkPicture({ uri });
    if (!work.isApproved) await verify(uri, copy, work.life);
    work.isApproved = true;
    return upload(uri, copy, work.life);
  };

  /** Checks and uploads a picture, once however often it is asked for. */
  const send = (uri: string) => {
    const work = works.current.get(uri) ?? { life: new AbortController(), isApproved: false };
    works.current.set(uri, work);
    work.sending ??= sendAnew(uri, work).catch((failure: unknown) => {
      work.sending = undefined;
      throw failure;
    });
    return work.sending;
  };
  const sendBehind = (uri: string) => void send(uri).catch(() => {});

  const begin = useEffectEvent(() => {
    for (const { uri, link } of kept) if (!link && !works.current.has(uri)) sendBehind(uri);
  });
  useEffect(() => begin(), [kept]);

  const add = ({ uri }: KeptPicture) => keep((all) => (all.length < MOST_PICTURES ? [...all, { uri }] : all));
  useRescuedPicture(subject, add);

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
      add(chosen);
      setChooserOpen(false);
    },
    removePicture: ({ uri }: KeptPicture) => {
      works.current.get(uri)?.life.abort();
      works.current.delete(uri);
      keep((all) => all.filter((picture) => picture.uri !== uri));
    },
    tryAgain: ({ uri }: KeptPicture) => sendBehind(uri),
    /** Gives the pictures once all of them are in the forum. Those that had failed are tried again. */
    waitForPictures: async () => {
      setWaiting(true);
      try {
        return await new Promise<KeptPicture[]>((resolve, reject) => {
          stopWaiting.current = () => reject(CANCELLED);
          const all = kept.map(async ({ uri, link }) => ({ uri, link: link ?? (await send(uri)) }));
          Promise.all(all).then(resolve, reject);
        });
      } finally {
        setWaiting(false);
      }
    },
    isWaiting,
    stopWaiting: () => stopWaiting.current(),
  };
};
