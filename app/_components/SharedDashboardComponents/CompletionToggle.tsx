import { ChoiceToggle } from './ChoiceToggle';

const CHOICES = { all: 'all', incomplete: 'incomplete', complete: 'complete' } as const;

/** Chooses between everything, what is still to be completed, and what is. */
export const CompletionToggle = ({ onChange }: { onChange: (choice: keyof typeof CHOICES) => void }) => (
  <ChoiceToggle choices={CHOICES} onChange={onChange} />
);
