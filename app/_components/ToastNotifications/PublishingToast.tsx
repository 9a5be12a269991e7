import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { SavingToast } from './SavingToast';

interface PublishingToastProps {
  message: string;
  /** Whether the connection was lost, so that the result is unknown. The page is usable again in the meantime. */
  isUnknown: boolean;
}

/** Shown while something is being published. */
export function PublishingToast({ message, isUnknown }: PublishingToastProps) {
  const unknown = useTranslate({ id: 'publishing_unknown' });
  return <SavingToast message={isUnknown ? unknown : message} isBlocking={!isUnknown} />;
}
