import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';

const CHOICES = ['all', 'incomplete', 'complete'] as const;

/** Chooses between everything, what is still to be completed, and what is. */
export function CompletionToggle({ onChange }: { onChange: (choice: (typeof CHOICES)[number]) => void }) {
  const toggles = CHOICES.map((id) => ({ id, label: <Translate id={id} />, onClick: () => onChange(id) }));
  return <ToggleContentView toggles={toggles} />;
}
