import { Tile } from 'app/_components/elements/Tile';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import type { FormTypeEntry } from '../../Utils/FormTypeTemplate';

interface DefaultFormContainerProps {
  entry: FormTypeEntry;
  handleClick: () => void;
}

/** The tile of a form type. */
export const DefaultFormContainer = ({ entry, handleClick }: DefaultFormContainerProps) => (
  <Tile
    title={<Translate id={entry.nameId} />}
    icon={entry.icon}
    description={entry.description}
    onClick={handleClick}
  />
);
