import { faFeather } from '@fortawesome/free-solid-svg-icons/faFeather';
import { Button } from 'app/_components/FormElements';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useScrollContext } from 'app/_components/ScrollAdjustableTabHeader';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { draftsPath } from 'app/_helpers/router/pathTo';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import { useLocation, useNavigate } from 'react-router';
import { PostDraftStatus } from './PostDraftStatus';

export function AddPostHeader() {
  const { isScrollAtTop } = useScrollContext();
  const { isMobile } = useMobileDesktopMedia();
  const { pathname, search } = useLocation();
  const navigate = useNavigate();
  const showsDrafts = `${pathname}${search}` === draftsPath;
  return (
    <StyledHeader>
      <StyledCorner>
        <StyledStatus>
          <PostDraftStatus />
        </StyledStatus>
        {!isMobile && !showsDrafts && (
          <Button
            tertiary
            width="auto"
            text={<Translate id="view_drafts" />}
            onClick={() => void navigate(draftsPath)}
          />
        )}
      </StyledCorner>
      <StyledFeather isLarge={isScrollAtTop}>
        <Glyph icon={faFeather} />
      </StyledFeather>
      <StyledTitle as="h1">
        <Translate id="publish" />
      </StyledTitle>
    </StyledHeader>
  );
}

const StyledHeader = styled.div`
  container-type: inline-size;
  position: relative;
  padding: 0.5rem 1rem 0;
  text-align: center;
`;

/** Beside the drawer's close icon. In a narrow drawer, the title is between the status and the button. */
const StyledCorner = styled.div`
  position: absolute;
  top: 0.25rem;
  inset-inline-end: 3rem;
  display: flex;
  align-items: center;
  gap: 0.75rem;
  height: 2.5rem;

  @container (max-width: 34rem) {
    inset-inline-start: 0.75rem;
    justify-content: space-between;
  }
`;

const StyledStatus = styled.div`
  display: flex;
  flex-direction: column;
  align-items: flex-start;
`;

const StyledFeather = styled('div', { shouldForwardProp: (name) => name !== 'isLarge' })<{
  isLarge: boolean;
}>`
  display: flex;
  align-items: center;
  justify-content: center;
  height: ${({ isLarge }) => (isLarge ? '2.5rem' : '0.001rem')};
  overflow: hidden;
  font-size: ${({ isLarge }) => (isLarge ? '1.25rem' : '0.001rem')};
  transition: height 0.2s, font-size 0.2s;
`;

const StyledTitle = styled(T4)`
  display: block;
  margin: 0;
`;
