import type { PhraseId } from '__generated__/phrases';
import { useDocumentTitle } from 'app/_helpers/hooks/useDocumentTitle';
import { useRoomPostListContext } from 'app/_views/ListViews/Context/RoomPostListContext';
import type { DashboardPageType } from 'app/_views/RoomViews/DashbboardPages/DashboardPageType';
import { Base } from 'app/_views/RoomViews/DashbboardPages/Pages/Base';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import type { ReactNode } from 'react';

interface RoomPageProps {
  type: DashboardPageType;
  /** The title of the page and of the browser tab. */
  titleId: PhraseId;
  extraProps?: ReactNode;
  children: ReactNode;
}

/** A dashboard page of the current room, below the room's banner. */
export function RoomPage({ type, titleId, extraProps, children }: RoomPageProps) {
  const { roomBanner } = useRoomPostListContext();
  const title = useTranslate({ id: titleId });
  useDocumentTitle(title);
  return (
    <Base type={type} label={title} bannerIcon={roomBanner} extraProps={extraProps} variant="large">
      {children}
    </Base>
  );
}
