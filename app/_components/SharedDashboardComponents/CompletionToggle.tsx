import { ChoiceToggle } from './ChoiceToggle';

const CHOICES = { all: 'all', incomplete: 'incomplete', complete: 'complete' } as const;

/** Selects all items, only incomplete ones or only completed ones. */
export const CompletionToggle = ({ onChange }: { onChange: (choice: keyof typeof CHOICES) => void }) => (
  <ChoiceToggle choices={CHOICES} onChange={onChange} />
);
