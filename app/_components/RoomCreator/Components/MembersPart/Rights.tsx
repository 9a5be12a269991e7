/*
 * Turns room options into bullet lists of what owners and members can do. Both exported components
 * build a record from phrase id to condition and hand it to one shared list, which drops the
 * entries whose condition is falsy and translates the others.
 */
import type { PhraseId } from '__generated__/phrases';
import type { RoomOptions } from 'app/_components/RoomCreator/Utils/roomRecord';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';

interface RightsProps {
  options: RoomOptions;
  /** Whether the room has a folder with this type of form. */
  hasForm: (typeName: string) => boolean;
}

export const OwnerRights = ({ options, hasForm }: RightsProps) => (
  <List
    rights={{
      edit_room_details_settings: true,
      view_room_analytics: true,
      comment_on_posts: !options.prohibit_comments,
      view_all_posts: options.request_loop,
      view_tickets_in_room: hasForm('help_desk'),
      view_metrics_tickets_in_room: hasForm('help_desk'),
      view_members_training_progress: hasForm('training'),
    }}
  />
);

/**
 * With comments prohibited and posting limited to owners, the first two entries drop out and
 * only_view_content takes their place.
 */
export const MemberRights = ({ options }: RightsProps) => (
  <List
    rights={{
      create_edit_delete_posts: !options.only_admin_can_create_posts,
      comment_on_posts: !options.prohibit_comments,
      view_only_own_posts: options.request_loop,
      only_view_content: options.prohibit_comments && options.only_admin_can_create_posts,
    }}
  />
);

/**
 * Conditions are tested for truthiness only, so an undefined or 0 option hides its entry just as
 * false does.
 */
const List = ({ rights }: { rights: Partial<Record<PhraseId, unknown>> }) => (
  <ul>
    {Object.entries(rights)
      .filter(([, isGiven]) => isGiven)
      .map(([id]) => (
        <li key={id}>
          <Translate id={id as PhraseId} />
        </li>
      ))}
  </ul>
);
