/*
 * Arranges the settings step in sections for flags, auto-archiving and the opening list and tab.
 * Options flow down from the parent, and edits return along two paths: top-level options through
 * updateRoomOptions, and anything inside options.meta through updateMetaOptions. The signed-in
 * user's admin level decides whether a section with the admin flags is added at the top.
 */
import { Label } from 'app/_components/FormElements/NewLabel';
import {
  ADMIN_FLAGS,
  ROOM_FLAGS,
  type RoomMeta,
  type RoomOptions,
} from 'app/_components/RoomCreator/Utils/roomRecord';
import { Part, PartTitle, Section } from 'app/_components/RoomCreator/Utils/StyledComponents';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { AutoArchiveOptions } from './AutoArchiveOptions';
import { FlagOptions } from './FlagOptions';
import { PostListAndRouteOptions } from './PostListAndRouteOptions';

export interface OptionsPartProps {
  options: RoomOptions;
  uniqueFormTypeNames: string[];
  updateRoomOptions: (changes: Partial<RoomOptions>) => void;
  /**
   * Gets just the meta fields that changed, such as postListRoute alone, so the receiver has to
   * merge them into the existing meta to keep the others.
   */
  updateMetaOptions: (changes: RoomMeta) => void;
}

const ALLOWED_ADMIN_LEVEL = ['app', 'super'];

/** The third step: what members can do, and how the room shows its posts. */
export function OptionsPart({
  options,
  uniqueFormTypeNames,
  updateRoomOptions,
  updateMetaOptions,
}: OptionsPartProps) {
  const { translate } = useTranslation();
  const { data: user } = useUser();
  // Until the user's data is there, no level matches and the admin section is left out.
  const isAppAdmin = ALLOWED_ADMIN_LEVEL.includes(user?.adminLevel ?? '');
  return (
    <Part>
      <PartTitle>Settings</PartTitle>
      {isAppAdmin && (
        <Section>
          <Label>{translate('admin_options')}</Label>
          <FlagOptions flags={ADMIN_FLAGS} options={options} onChange={updateRoomOptions} />
        </Section>
      )}
      <Section>
        <Label>{translate('room_options')}</Label>
        <FlagOptions flags={ROOM_FLAGS} options={options} onChange={updateRoomOptions} />
      </Section>
      <Section>
        <Label>{translate('auto_archive_options')}</Label>
        <AutoArchiveOptions meta={options.meta} onChange={updateMetaOptions} />
      </Section>
      <Section>
        <Label>{translate('pl_and_d_options')}</Label>
        <PostListAndRouteOptions
          meta={options.meta}
          uniqueFormTypeNames={uniqueFormTypeNames}
          onChange={updateMetaOptions}
        />
      </Section>
    </Part>
  );
}
