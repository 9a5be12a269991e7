/*
 * Renders a room as a list row that leads to the room's page, with an optional footer inside the
 * same card. It reuses the post layout, with the room's name as the title and a fixed translated
 * label above it.
 */
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { Cover } from 'app/_views/ListViews/ListItems/Base';
import { CoverType } from 'app/_views/ListViews/ListItems/Base/CoverType';
import { PostBase } from 'app/_views/ListViews/ListItems/Base/PostBase';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { ListItem } from 'app/navigation/SplitPane';
import type { ReactNode } from 'react';
import { useNavigate } from 'react-router';

interface RoomItemProps {
  /**
   * Without an id the room is for display only, whatever clickable says.
   */
  id?: number;
  name: string;
  iconUrl?: string | null;
  /** Rendered in the same card, below the room. */
  footerComponent?: ReactNode;
  clickable?: boolean;
  /** Whether the room's image is cropped to a square. */
  crop?: boolean;
  /**
   * Passed on to the cover, 64 by default.
   */
  size?: number;
}

export function RoomItem({
  id,
  name,
  iconUrl,
  footerComponent,
  clickable = true,
  crop = false,
  size = 64,
}: RoomItemProps) {
  const navigate = useNavigate();
  // The id is checked twice: once to decide whether the row is clickable, and again in the
  // handler, where it also narrows the type for the path. An id of 0 counts as missing.
  return (
    <ListItem
      clickable={clickable && Boolean(id)}
      onClick={() => id && void navigate(pathTo(routes.room, { roomId: id }))}
    >
      <PostBase
        title={name}
        sectionLabel={<Translate id="loop" />}
        cover={<Cover type={CoverType.room} coverUrl={iconUrl} crop={crop} size={size} />}
      />
      {footerComponent}
    </ListItem>
  );
}
