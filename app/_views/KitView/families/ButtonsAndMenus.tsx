/*
 * Shows buttons, switches and menus in their various states. Most menus run on fixed data, so that
 * loading, empty and failed lists can be seen at will, while the member and subscribe buttons use
 * a room from the room hook. Each menu is paired with a button that carries its name, and
 * ButtonWithMenu receives both as component types. The accessibility test opens some of these
 * menus by their names.
 */
import { faBell } from '@fortawesome/free-solid-svg-icons/faBell';
import { faBookmark } from '@fortawesome/free-solid-svg-icons/faBookmark';
import { faGear } from '@fortawesome/free-solid-svg-icons/faGear';
import { faHeart } from '@fortawesome/free-solid-svg-icons/faHeart';
import { faTrash } from '@fortawesome/free-solid-svg-icons/faTrash';
import { ButtonWithMenu, MembersButton, MoreButton, SubscribeButton } from 'app/_components/Buttons';
import { DropDownMenu, DropDownMenuItemType } from 'app/_components/Buttons/DropDownMenu';
import { RoundButton } from 'app/_components/Buttons/RoundButton';
import { ProfileIcon } from 'app/_components/elements';
import { Button, SwitchControl } from 'app/_components/FormElements';
import { DefaultListMenu, ViewsMenu } from 'app/_components/MenuDropdowns';
import type { CloseMenu } from 'app/_components/MenuDropdowns/Menu';
import type { MenuListProps } from 'app/_components/MenuDropdowns/MenuList';
import { NO_POST, PostContext } from 'app/_components/Post/PostContext/usePostContextState';
import { PEOPLE } from 'app/_views/KitView/people';
import { Specimen } from 'app/_views/KitView/Specimen';
import { useRoom } from 'app/graphql/hooks/rooms';
import type { MouseEvent } from 'react';

/**
 * What an opener button takes from ButtonWithMenu; it is spread onto the Button unchanged.
 */
interface OpenerProps {
  onClick: (event: MouseEvent<HTMLElement>) => void;
  active: boolean;
}

/**
 * Returns a new component type on each call. Calling it during rendering would make React remount
 * the button each time, so it is called at module level.
 */
const opener = (text: string) => (props: OpenerProps) => <Button text={text} width="auto" {...props} />;

interface OpenMenuProps {
  anchorEl: HTMLElement;
  onClose: CloseMenu;
}

/**
 * Takes the list's state first and returns the menu component. The menu's own props are spread
 * last, so the anchor and the close handler cannot be overridden by the example.
 */
const names = (props: Omit<MenuListProps, 'onClose'>) => (menu: OpenMenuProps) => (
  <DefaultListMenu icon={faHeart} headerText="Likes" {...props} {...menu} />
);

/**
 * Repeats the people three times to get a long list. The index serves as id, because a person's
 * own id would occur three times. The fourth row, with index 3, is disabled, and an empty display
 * name becomes 'Nobody'.
 */
const everybody = PEOPLE.concat(PEOPLE, PEOPLE).map(({ displayName }, id) => ({
  id,
  value: displayName || 'Nobody',
  disabled: id === 3,
}));

/**
 * Takes the place of the hook that ViewsMenu expects, so the menu shows data at once. The totals
 * are fixed and independent of the lists: 140 unreads are stated, however few people are listed.
 * People with an id below 3 count as having viewed since the edit.
 */
const useViews = () => ({
  loading: false,
  data: {
    totalViews: 7,
    views: PEOPLE.map(({ id, displayName }) => ({ user: { id, displayName }, sinceEdit: id < 3 })),
    totalUnreads: 140,
    unreads: PEOPLE,
  },
});

/**
 * The menus by the text of their button. Defined outside the component, so that their component types stay the same.
 */
const MENUS = {
  Names: names({ items: everybody, footerComponent: <Button text="Notify them" /> }),
  'Loading names': names({ loading: true }),
  'No names': names({}),
  'Failed names': names({ error: new Error() }),
  // The menu is wrapped in a post context whose saved post has the same id, 1, as the one passed
  // to the menu; the rest comes from NO_POST.
  Views: (menu: OpenMenuProps) => (
    <PostContext value={{ ...NO_POST, saved: { id: 1 } }}>
      <ViewsMenu id={1} useViewsUnreadsHook={useViews} {...menu} />
    </PostContext>
  ),
  // Mixes the kinds of items: an icon in a circle, a divider with a label, an avatar as icon
  // component, and plain text.
  Profile: (menu: OpenMenuProps) => (
    <DropDownMenu
      {...menu}
      items={[
        { id: 'settings', label: 'Settings', icon: faGear, iconInCircle: true },
        { id: 'switch', label: 'Switch user', type: DropDownMenuItemType.divider },
        {
          id: 'anna',
          label: 'Anna Smith',
          icon: faGear,
          iconComponent: <ProfileIcon user={PEOPLE[0]} size={28} />,
        },
        { id: 'plain', label: 'Log out' },
      ]}
    />
  ),
};

/**
 * The key of each entry becomes both the button text and the React key, and the specimens keep the
 * order of MENUS.
 */
const openers = Object.entries(MENUS).map(([name, MenuElement]) => ({
  name,
  MenuElement,
  ButtonElement: opener(name),
}));

export default function ButtonsAndMenus() {
  // The defaults cover a room whose fields are still undefined. Without an id, the two buttons
  // that need a room are left out.
  const { id, totalMembers = 0, members = [], isSubscribed } = useRoom({ roomId: 1 }).data;
  // The name is split off in the menu loop because it serves as key; the remaining props are
  // exactly the two component types.
  return (
    <>
      <Specimen name="Buttons">
        <Button text="Publish" width="auto" />
        <Button text="Cancel" width="auto" secondary />
        <Button text="Flat" width="auto" tertiary />
        <Button text="White" width="auto" quaternary />
        <Button text="Saving" width="auto" loading />
        <Button text="Disabled" width="auto" disabled />
      </Specimen>
      <Specimen name="Round buttons">
        <RoundButton label="Notify" icon={faBell} onClick={() => undefined} />
        <RoundButton label="Notify" icon={faBell} active subText="12" />
        {id && <MembersButton room={{ id, totalMembers, members }} />}
        {id && <SubscribeButton roomId={id} active={isSubscribed} />}
      </Specimen>
      <Specimen name="Switches">
        <SwitchControl relative aria-label="Off" onChange={() => undefined} />
        <SwitchControl relative aria-label="On" defaultChecked />
        <SwitchControl relative locked />
      </Specimen>
      <Specimen name="Actions">
        <MoreButton
          items={[
            { id: 'bookmark', label: 'Bookmark', icon: faBookmark, active: true },
            { id: 'owner', label: 'Room owner', isToggle: true, active: true },
            { id: 'guest', label: 'Guest', isToggle: true },
            { id: 'delete', label: 'Delete this post and everything that was said about it', icon: faTrash },
          ]}
        />
      </Specimen>
      <Specimen name="Menus">
        {openers.map(({ name, ...elements }) => (
          <ButtonWithMenu key={name} {...elements} />
        ))}
      </Specimen>
    </>
  );
}
