/*
 * Renders two people pickers, one for owners and one for members, under a blurb that depends on
 * whether the room is new. Both pickers come from the same local helper, which ties a field name
 * to the list it shows and to the changes it reports. The selection itself isn't kept here: it
 * comes in as props, and changes go out through updateMembers.
 */
import { faCircleInfo } from '@fortawesome/free-solid-svg-icons/faCircleInfo';
import { Label } from 'app/_components/FormElements/NewLabel';
import { UserGroupSelect } from 'app/_components/MaterialSelect/Async/UserGroupSelect';
import type { PeopleSearchHit } from 'app/_components/RoomCreator/Utils/roomRecord';
import {
  Blurb,
  Caption,
  InfoIcon,
  Part,
  PartTitle,
  Section,
} from 'app/_components/RoomCreator/Utils/StyledComponents';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';

export interface MembersPartProps {
  /** In a new room, the first selected owner replaces the member who creates it. */
  isNew: boolean;
  /** The members selected here, without those who are already in the room. */
  admins: PeopleSearchHit[];
  members: PeopleSearchHit[];
  /**
   * Receives a flat array in each case; a cleared picker gives an empty one.
   */
  updateMembers: (field: 'admins' | 'members', people: PeopleSearchHit[]) => void;
  infoModal: (kind: 'member' | 'owner') => void;
}

/** The last step: the room's owners and members. */
export function MembersPart({ isNew, admins, members, updateMembers, infoModal }: MembersPartProps) {
  const { translate } = useTranslation();
  // Whatever the select reports is wrapped and flattened into an array: null becomes [], a single
  // hit a becomes [a], and [a, b] stays [a, b].
  const picker = (field: 'admins' | 'members', title: string, rights: string, showRights: () => void) => (
    <Section role="group" aria-label={title}>
      <Caption>
        <Label>{title}</Label>
        <InfoIcon icon={faCircleInfo} label={rights} onClick={showRights} />
      </Caption>
      <UserGroupSelect
        multiple
        value={field === 'admins' ? admins : members}
        onChange={(people) => updateMembers(field, [people || []].flat())}
      />
    </Section>
  );
  return (
    <Part>
      <PartTitle>Invite</PartTitle>
      <Blurb>
        {translate(isNew ? 'room_creator_invite_to_new_room_blurb' : 'room_creator_invite_blurb')}
      </Blurb>
      {picker('admins', translate('owners'), translate('owners_can'), () => infoModal('owner'))}
      {picker('members', translate('members'), translate('members_can'), () => infoModal('member'))}
    </Part>
  );
}
