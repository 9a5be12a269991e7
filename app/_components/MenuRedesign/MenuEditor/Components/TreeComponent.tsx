/*
 * Shows the menu being edited, with its search field above and the buttons to save or cancel
 * below. The context supplies the items, `useMenuRows` turns them into rows, and a click on a row
 * goes through `useEditInPlace`, which remembers the row's position before the edit starts.
 * `frame` is shared: it locates the rendered rows for the focus and tells `save` whether the page
 * is still mounted.
 */
import { Button } from 'app/_components/FormElements';
import type { MenuRow } from 'app/_components/MenuRedesign/Menu/Components/menuRows';
import { useMenuEditorContext } from 'app/_components/MenuRedesign/MenuEditor/Context/MenuEditorContext';
import { useEditItem } from 'app/_components/MenuRedesign/MenuEditor/Hooks/useEditItem';
import type { PlacedMenuItem } from 'app/_components/MenuRedesign/MenuEditor/Hooks/useMenuItemsCleaned';
import { useMenuRows } from 'app/_components/MenuRedesign/Shared/Hooks/useMenuRows';
import { MenuRows } from 'app/_components/MenuRedesign/Shared/MenuRows';
import { keepToastsAbove } from 'app/_components/ToastNotifications/keepToastsAbove';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { routes } from 'app/_helpers/router/routes';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { useSnackbar } from 'notistack';
import { type RefObject, useEffect, useRef } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { Header } from './Header';
import { StyledNode } from './StyledNode';

/** The menu as a tree, with buttons to save or cancel. */
export function TreeComponent() {
  const { menuRoot, menuItems, filterActive, menuHasChanged, savingChanges, onSaveChanges } =
    useMenuEditorContext();
  // During a search the results form a flat list, so a category among them doesn't bring its
  // children along.
  const { rows, toggle } = useMenuRows({ menuRoot, menuItems, isFlat: filterActive });
  const frame = useRef<HTMLDivElement>(null);
  const edit = useEditInPlace(frame, rows);
  const leave = useLeave();
  const { enqueueSnackbar } = useSnackbar();
  const toastFailure = useFailureToast();
  const saved = useTranslate({ id: 'menu_changes_saved' });

  // A rejection skips both the message and leaving. If the member made changes while saving, the
  // message appears but the editor stays open, because `onSaveChanges` resolves to false.
  const save = async () => {
    const isAllSaved = await toastFailure(onSaveChanges());
    enqueueSnackbar(saved);
    // Only if the member is still on this page.
    if (isAllSaved && frame.current) leave();
  };

  return (
    <StyledColumn>
      <StyledPanel>
        <Header />
        <MenuRows frame={frame} rows={rows}>
          {({ rowKey, ...row }) => <StyledNode key={rowKey} {...row} toggle={toggle} edit={edit} />}
        </MenuRows>
      </StyledPanel>
      <StyledButtons ref={keepToastsAbove}>
        {menuHasChanged && (
          <Button
            text="Save Changes"
            loading={savingChanges}
            disabled={savingChanges}
            onClick={() => void save().catch(() => undefined)}
          />
        )}
        <Button secondary text="Cancel" onClick={leave} />
      </StyledButtons>
    </StyledColumn>
  );
}

/**
 * If the edited item has moved elsewhere, the focus would go with it. This focuses the next item in its former place.
 */
function useEditInPlace(frame: RefObject<HTMLElement | null>, rows: readonly MenuRow[]) {
  const edit = useEditItem();
  // The row to focus after the next change; -1 means none.
  const focusedIndex = useRef(-1);
  // Queried anew each time, since an edit can add, remove or move rows.
  const renderedRows = () => [...(frame.current?.querySelectorAll('li') ?? [])];
  // biome-ignore lint/correctness/useExhaustiveDependencies: only after a change in the menu
  useEffect(() => {
    // The browser falls back to the body when the focused element disappears. If the focus is on
    // anything else, it must not be taken away.
    if (focusedIndex.current < 0 || document.activeElement !== document.body) return;
    // If the item at index 4 moves further down, the former row 5 is now at index 4 and gets the
    // focus. After the last row has gone, no row has that index and nothing is focused.
    renderedRows()[focusedIndex.current]?.querySelector('button')?.focus({ preventScroll: true });
    focusedIndex.current = -1;
  }, [rows]);
  return (item: PlacedMenuItem) => {
    // Must run before `edit`, which may move the focus. If no row contains the focus, this gives
    // -1 and the effect does nothing.
    focusedIndex.current = renderedRows().findIndex((row) => row.contains(document.activeElement));
    edit(item);
  };
}

/** Returns to the previous page, or goes home if the editor was the first page. */
function useLeave() {
  const navigate = useNavigate();
  // The router gives the first location the key "default". Going back from there would leave the
  // app.
  const hasPage = useLocation().key !== 'default';
  return () => void (hasPage ? navigate(-1) : navigate(routes.home));
}

const StyledColumn = styled.div`
  display: flex;
  flex-direction: column;
  flex: none;
  gap: 0.5rem;
  width: 20rem;
  max-width: 100%;
`;

/** Extends to the bottom of the window. */
const StyledButtons = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  padding-bottom: 1rem;
`;

/**
 * Takes the window's height less 11.375rem: with a root font of 16 px and a window of 800 px, 800
 * - 182 = 618 px.
 */
const StyledPanel = styled.div`
  display: flex;
  flex-direction: column;
  height: calc(100dvh - 11.375rem);
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.sidebar};
  color: ${({ theme }) => theme.color.white};
`;
