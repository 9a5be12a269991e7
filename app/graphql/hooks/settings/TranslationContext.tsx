import type { PhraseId } from '__generated__/phrases';
import { translator } from 'app/_helpers/phrase';
import { zelto } from 'app/_helpers/zelto';
import { mapValues } from 'es-toolkit';
import Polyglot from 'node-polyglot';
import { createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';
import type { LoadedSettings } from './loadedSettings';

type Options = Record<string, unknown>;
type TranslateText = (id: PhraseId, options?: Options) => string;

/** Accepts a phrase id from the server, whose phrase map may have texts that this client doesn't know. */
export const serverPhrase = (id: string) => id as PhraseId;

const noTranslation: TranslateText = () => '';

const TranslationContext = createContext<{ translate: TranslateText }>({ translate: noTranslation });

export const useTranslation = () => useContext(TranslationContext);

function makeTranslator({ languageMap, userLanguageCode }: LoadedSettings): TranslateText {
  try {
    const polyglot = new Polyglot({ phrases: languageMap, locale: userLanguageCode });
    return (id, options) => polyglot.t(id, options as Polyglot.InterpolationOptions);
  } catch {
    return noTranslation;
  }
}

interface ProviderProps {
  settings: LoadedSettings;
  children: ReactNode;
}

/** Translates phrase ids with the tenant's phrase map, for the app and for legacy code. */
export function TranslationContextProvider({ settings, children }: ProviderProps) {
  const translate = useMemo(() => makeTranslator(settings), [settings]);
  useEffect(() => {
    translator.current = translate;
    document.documentElement.lang = settings.userLanguageCode ?? 'en';
    zelto().___ = {
      t: (...lookup) => {
        console.warn(...lookup, 'Using legacy global "window.ZELTO.___.t" function');
        const [id, options] = lookup;
        return translate(serverPhrase(id), options);
      },
    };
  }, [translate, settings]);
  const value = useMemo(() => ({ translate }), [translate]);
  return <TranslationContext value={value}>{children}</TranslationContext>;
}

interface Phrase {
  id: PhraseId;
  defaultText?: string;
  /** Values for the phrase's placeholders. `smart_count` selects the plural form. */
  extraProps?: Options;
}

export function Translate({ id, defaultText = '', extraProps }: Phrase) {
  return <span className="translate">{useTranslate({ id, defaultText, extraProps })}</span>;
}

/** Returns the translated text as a string, for labels, placeholders and toasts. */
export function useTranslate({ id, defaultText = '', extraProps }: Phrase) {
  const { translate } = useTranslation();
  // Unknown values become '', since their placeholders would appear in the text.
  const known = extraProps && mapValues(extraProps, (value) => value ?? '');
  return translate(id, known) || defaultText;
}
