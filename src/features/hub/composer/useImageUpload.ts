import { useRef, useState } from 'react';

import { readRecord, readText } from '@/data/requests/readers';
import { type PictureSource, shrinkPicture } from '@/platform/imagePicker';
import { useAskForPicture } from '@/ui/modals/useAskForPicture';

import { apiUploadTopicImage, apiVerifyTopicImage } from './api';

export const MOST_PICTURES = 3;

const messages = {
  verifying: 'در حال بررسی تصویر...',
  rejected: 'تصویر تأیید نشد. لطفاً تصویر دیگری انتخاب کنید.',
  uploading: 'در حال آپلود تصویر...',
  uploaded: 'آپلود با موفقیت انجام شد.',
  failed: 'خطا در فرآیند آپلود. لطفاً دوباره تلاش کنید.',
};
const CHECK_FAILED = 'خطا در فرآیند تأیید تصویر. لطفاً دوباره تلاش کنید.';

export type TopicPicture = {
  /** Where it lies on the phone. */
  uri: string;
  /** Where the copy lies that is sent. */
  copy: Promise<string>;
  /** The server checks a picture before it takes it; a refused one is checked again, a failed one only sent again. */
  state: keyof typeof messages;
  /** What there is to say about its state. */
  message: string;
  /** How much has been sent, in percent. */
  progress: number;
  /** The picture in the forum's markup, once it is there. */
  link?: string;
  /** Aborted when the picture is removed; also what tells pictures apart. */
  life: AbortController;
};

/** The pictures of a text that is being written: each is checked and sent by itself while the writing goes on. */
export const useImageUpload = () => {
  const askForPicture = useAskForPicture('back');
  const [pictures, setPictures] = useState<TopicPicture[]>([]);
  const [isChooserOpen, setChooserOpen] = useState(false);
  const isChoosing = useRef(false);
  const atWork = useRef(new Set<AbortController>());

  const change = ({ life }: TopicPicture, changes: Partial<TopicPicture>) =>
    setPictures((all) => all.map((picture) => (picture.life === life ? { ...picture, ...changes } : picture)));
  const enter = (picture: TopicPicture, state: TopicPicture['state'], message = messages[state]) =>
    change(picture, { state, message, progress: state === 'uploaded' ? 100 : 0 });

  const upload = async (picture: TopicPicture) => {
    enter(picture, 'uploading');
    try {
      const link = await apiUploadTopicImage({
        uri: await picture.copy,
        signal: picture.life.signal,
        progress: ({ loaded, total }) => total && change(picture, { progress: Math.round((loaded / total) * 100) }),
      });
      if (link) change(picture, { link });
      enter(picture, link ? 'uploaded' : 'failed');
    } catch (failure) {
      enter(picture, 'failed', readText(readRecord(failure).message) || undefined);
    }
  };

  const verify = async (picture: TopicPicture) => {
    enter(picture, 'verifying');
    try {
      const { isApproved, message } = await apiVerifyTopicImage(await picture.copy, picture.life.signal);
      if (isApproved) await upload(picture);
      else enter(picture, 'rejected', message || undefined);
    } catch {
      enter(picture, 'rejected', CHECK_FAILED);
    }
  };

  /** One check or upload of a picture at a time, however often it is asked for. */
  const run = async (work: (picture: TopicPicture) => Promise<void>, picture: TopicPicture) => {
    if (atWork.current.has(picture.life)) return;
    atWork.current.add(picture.life);
    await work(picture);
    atWork.current.delete(picture.life);
  };

  return {
    pictures,
    isChooserOpen,
    setChooserOpen,
    addPicture: async (source: PictureSource) => {
      if (isChoosing.current || pictures.length >= MOST_PICTURES) return;
      isChoosing.current = true;
      const chosen = await askForPicture(source);
      isChoosing.current = false;
      if (!chosen) return;
      const picture: TopicPicture = {
        uri: chosen.uri,
        copy: shrinkPicture(chosen),
        state: 'verifying',
        message: messages.verifying,
        progress: 0,
        life: new AbortController(),
      };
      setPictures((all) => [...all, picture]);
      setChooserOpen(false);
      void run(verify, picture);
    },
    removePicture: ({ life }: TopicPicture) => {
      life.abort();
      setPictures((all) => all.filter((picture) => picture.life !== life));
    },
    tryAgain: (picture: TopicPicture) => {
      if (picture.state === 'rejected') void run(verify, picture);
      else if (picture.state === 'failed') void run(upload, picture);
    },
  };
};
