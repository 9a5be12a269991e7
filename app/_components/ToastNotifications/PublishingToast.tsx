import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { SavingToast } from './SavingToast';

interface PublishingToastProps {
  message: string;
  /** The line was lost meanwhile; then the rest of the page can be used until it is back. */
  isUnknown: boolean;
}

/** Rendered while something is being published. */
export function PublishingToast({ message, isUnknown }: PublishingToastProps) {
  const unknown = useTranslate({ id: 'publishing_unknown' });
  return <SavingToast message={isUnknown ? unknown : message} isBlocking={!isUnknown} />;
}
