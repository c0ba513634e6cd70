import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';

import { useTranlator } from '@/core/language/language';

import { useToast } from './toast';

const done = {
  fa: { saved: 'ذخیره شد', deleted: 'حذف شد' },
  en: { saved: 'was saved', deleted: 'was deleted' },
};

/** Gives the function that tells what has been done to whoever has another page in front by then. The others see it. */
export const useTellDone = () => {
  const toast = useToast();
  const page = use(NavigationContext);
  const { language } = useTranlator();
  return (subject: string, task: keyof (typeof done)['en']) => {
    if (page?.isFocused() === false) toast({ type: 'success', message: `${subject} ${done[language][task]}` });
  };
};
