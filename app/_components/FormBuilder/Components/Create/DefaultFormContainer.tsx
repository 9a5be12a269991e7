/*
 * Maps a form type to a tile. The name is an id that gets translated, while the description is
 * passed on as it is, and the caller handles the click.
 */
import { Tile } from 'app/_components/elements/Tile';
import type { FormTypeEntry } from 'app/_components/FormBuilder/Utils/FormTypeTemplate';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';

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
