import type { PhraseId } from '__generated__/phrases';
import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';

interface ChoiceToggleProps<Choice extends string> {
  /** The options in order, with their labels. */
  choices: Readonly<Record<Choice, PhraseId>>;
  /** The initial option. Defaults to the first one. */
  initial?: Choice;
  onChange: (choice: Choice) => void;
}

/** Selects a view of a dashboard, or a part of a list. */
export function ChoiceToggle<Choice extends string>({
  choices,
  initial,
  onChange,
}: ChoiceToggleProps<Choice>) {
  const ids = Object.keys(choices) as Choice[];
  const toggles = ids.map((id) => ({
    id,
    label: <Translate id={choices[id]} />,
    onClick: () => onChange(id),
  }));
  return <ToggleContentView toggles={toggles} defaultSelected={initial && ids.indexOf(initial)} />;
}
