/*
 * Shows the menu tree beside a welcome text, but only to viewers with one of two admin levels. The
 * tree sits inside the provider, from which it gets the menu and the functions to edit it.
 */
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import styled from 'app/theme/styled';
import { T3, T6 } from 'app/theme/typography';
import { TreeComponent } from './Components/TreeComponent';
import { MenuEditorProvider } from './Context/MenuEditorProvider';

/** The editor in which administrators arrange everybody's menu. */
export function MenuEditor() {
  const { data: viewer } = useUser();
  // Also renders nothing while the user is still unknown, since undefined matches neither level.
  // The provider isn't mounted then, so it loads no menu.
  if (viewer?.adminLevel !== 'app' && viewer?.adminLevel !== 'super') return null;
  return (
    <StyledPage>
      <MenuEditorProvider>
        <TreeComponent />
      </MenuEditorProvider>
      <StyledWelcome>
        <T3 as="h1">
          <Translate id="global_menu_editor_welcome" />
        </T3>
        <T6 as="p">
          <Translate id="global_menu_editor_details" />
        </T6>
      </StyledWelcome>
    </StyledPage>
  );
}

const StyledPage = styled.div`
  display: flex;
  gap: 1rem;
  box-sizing: border-box;
  height: 100%;
  padding: 0.5rem;
  overflow-y: auto;
  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    flex-direction: column;
    align-items: center;
    /* So that the page can be scrolled until its buttons are clear of those in the window's corner. */
    padding-bottom: 4rem;
  }
`;

/**
 * The automatic margins center the text in the space that the tree leaves. On mobile it takes the
 * full width below the tree.
 */
const StyledWelcome = styled.div`
  width: 30%;
  min-width: 10rem;
  max-width: 30rem;
  margin: auto;
  text-align: center;
  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    width: 100%;
    margin: 0;
  }
`;
