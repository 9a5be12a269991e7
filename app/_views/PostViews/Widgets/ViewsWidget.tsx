import { faChevronDown } from '@fortawesome/free-solid-svg-icons/faChevronDown';
import { faEye } from '@fortawesome/free-solid-svg-icons/faEye';
import { useMenuAnchor } from 'app/_components/Buttons/useMenuAnchor';
import { StyledContainer, WidgetButton } from 'app/_components/Buttons/WidgetBox';
import { Glyph } from 'app/_components/Icon/Glyph';
import { ViewsMenu } from 'app/_components/MenuDropdowns';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useTheme } from 'app/theme/useTheme';
import type { ComponentProps, ReactNode } from 'react';

interface ViewsWidgetProps {
  /** The id of the post or comment. */
  id: number;
  /** An empty string if it isn't known. */
  viewsCount: number | '';
  useViewsUnreadsHook: ComponentProps<typeof ViewsMenu>['useViewsUnreadsHook'];
  /** Shown before the number, such as a button that downloads a report of the readers. */
  report?: ReactNode;
}

/**
 * The number of readers of a post or comment. A click lists who has read it, and who hasn't. Administrators can hide
 * it.
 */
export function ViewsWidget({ id, viewsCount, useViewsUnreadsHook, report }: ViewsWidgetProps) {
  const { anchorEl, openMenu, closeMenu } = useMenuAnchor();
  const { accentText } = useTheme().color;
  const viewsText = useTranslate({ id: 'views' });
  const countText = useTranslate({ id: 'smart_views', extraProps: { smart_count: Number(viewsCount) } });
  const whoText = viewsCount === '' ? viewsText : countText;
  return (
    <ShowHideWrapper id="views-widget">
      <StyledContainer>
        {report}
        <WidgetButton
          type="button"
          aria-label={whoText}
          title={whoText}
          aria-haspopup="menu"
          aria-expanded={anchorEl !== null}
          onClick={openMenu}
        >
          <Glyph icon={faEye} color={accentText} />
          {viewsCount}
          <Glyph icon={faChevronDown} />
        </WidgetButton>
      </StyledContainer>
      {anchorEl && (
        <ViewsMenu
          id={id}
          useViewsUnreadsHook={useViewsUnreadsHook}
          anchorEl={anchorEl}
          onClose={closeMenu}
        />
      )}
    </ShowHideWrapper>
  );
}
