/*
 * Puts together the home feed part of a profile: the switch that makes the post list the initial
 * view, and the room switches below it. The first works on the member passed in, the second on the
 * signed-in member.
 */
import { InformationLabel } from 'app/_components/FormElements';
import { HomefeedListSwitchSetting } from 'app/_components/Profile/HomefeedListSwitchSetting';
import { SettingsColumn } from 'app/_components/Profile/SettingsColumn';
import { TopLabel } from 'app/_components/Profile/TopLabel';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { HomefeedRoomSettings } from './HomefeedRoomSettings';

/** The initial list of a member's home page, and the rooms in their home feed. */
export function HomefeedSettings({ user }: { user: MemberProfile }) {
  const { data: viewer } = useUser();
  // The ids have to match, because HomefeedRoomSettings takes no user and would show the viewer's
  // rooms on another member's profile. An undefined viewer gets the note as well.
  return (
    <>
      <TopLabel label={<Translate id="homefeed_settings" />} />
      <SettingsColumn>
        <HomefeedListSwitchSetting type="postList" userId={user.id} />
        {user.id === viewer?.id ? (
          <HomefeedRoomSettings />
        ) : (
          <InformationLabel text="Room Homefeed setting currently works only for your own user" />
        )}
      </SettingsColumn>
    </>
  );
}
