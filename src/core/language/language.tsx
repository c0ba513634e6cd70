import { createContext, type ReactNode, use, useEffect, useMemo, useState } from 'react';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { namePageLanguage } from '@/platform/pageLanguage';

import { en, type TranslationTable } from './en';
import { fa } from './fa';

export type Language = 'fa' | 'en';

type Translator = {
  /** The texts of the language in force. */
  value: TranslationTable;
  language: Language;
  /** Switches the running app; whoever calls it also stores the choice. */
  setLanguage: (language: Language) => void;
};

/** The other language's texts are not read before somebody chooses it. */
const getTable = (language: Language): TranslationTable => (language === 'fa' ? fa : en);

const LanguageContext = createContext({} as Translator);

/** The one that was chosen last. The default is not stored: an empty store tells the start screen that nobody has chosen yet. */
export const restoreLanguage = (): Language => (storage.get(StorageKeys.ASYNC_CHOOSED_LANGUAGE) === 'en' ? 'en' : 'fa');

export const LanguageProvider = ({ children }: { children: ReactNode }) => {
  const [language, setLanguage] = useState(restoreLanguage);
  useEffect(() => namePageLanguage(language), [language]);
  // nearly every screen reads this record: it may change only together with the language
  const value = useMemo(() => ({ value: getTable(language), language, setLanguage }), [language]);
  return <LanguageContext value={value}>{children}</LanguageContext>;
};

export const useTranlator = () => use(LanguageContext);
