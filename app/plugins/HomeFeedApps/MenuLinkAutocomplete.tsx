import { closestCenter, DndContext, type DragEndEvent } from '@dnd-kit/core';
import { arrayMove, rectSortingStrategy, SortableContext, useSortable } from '@dnd-kit/sortable';
import { css } from '@emotion/react';
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import { SearchEntityType } from '__generated__/globalTypes';
import { AutoComplete } from 'app/_components/AutoComplete/AutoComplete';
import { Icon } from 'app/_components/Icon';
import { useDragSensors } from 'app/_helpers/hooks/useDragSensors';
import { onFirstClick } from 'app/_helpers/onFirstClick';
import type { MenuTreeItem } from 'app/graphql/hooks/menu/query/useMenu';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { focusRing } from 'app/theme/focusRing';
import { mouseOnly } from 'app/theme/mouseOnly';
import styled from 'app/theme/styled';
import { useMemo } from 'react';
import { AppFace, appTile } from './AppLink';

interface MenuLinkAutocompleteProps {
  links: readonly MenuTreeItem[];
  selectedLinks: readonly MenuTreeItem[];
  onChange: (links: readonly MenuTreeItem[]) => void;
}

/** Selects and sorts links of the menu. */
export function MenuLinkAutocomplete({ links, selectedLinks, onChange }: MenuLinkAutocompleteProps) {
  const sensors = useDragSensors();
  const options = useMemo(() => links.map(getSearchMenuLinkEntity), [links]);
  const selected = useMemo(() => selectedLinks.map(getSearchMenuLinkEntity), [selectedLinks]);
  const ids = selectedLinks.map(({ id }) => id);
  const move = ({ active, over }: DragEndEvent) => {
    if (over && over.id !== active.id)
      onChange(arrayMove([...selectedLinks], ids.indexOf(String(active.id)), ids.indexOf(String(over.id))));
  };
  return (
    <>
      <DndContext sensors={sensors} collisionDetection={closestCenter} onDragEnd={move}>
        <SortableContext items={ids} strategy={rectSortingStrategy}>
          <StyledTiles>
            {selectedLinks.map((link) => (
              <SortableTile
                key={link.id}
                link={link}
                onRemove={() => onChange(selectedLinks.filter(({ id }) => id !== link.id))}
              />
            ))}
          </StyledTiles>
        </SortableContext>
      </DndContext>
      <AutoComplete
        multiple
        hideSelected
        options={options}
        value={selected}
        onStateChange={(chosen) =>
          onChange(chosen.map(({ typeSpecificProps }) => typeSpecificProps as unknown as MenuTreeItem))
        }
      />
    </>
  );
}

export function getSearchMenuLinkEntity(link: MenuTreeItem): SearchEntity {
  return {
    __typename: 'SearchEntity',
    id: `link-${link.id}`,
    type: SearchEntityType.link,
    label: link.value ?? '',
    typeSpecificProps: { ...link },
  };
}

function SortableTile({ link, onRemove }: { link: MenuTreeItem; onRemove: () => void }) {
  const { setNodeRef, attributes, listeners, transform, transition, isDragging } = useSortable({
    id: link.id,
  });
  return (
    <StyledPlace
      ref={setNodeRef}
      style={{
        transform: transform ? `translate(${transform.x}px, ${transform.y}px)` : undefined,
        transition,
        opacity: isDragging ? 0.3 : undefined,
      }}
    >
      <StyledTile {...attributes} {...listeners} title={link.value}>
        <AppFace {...link} />
      </StyledTile>
      <StyledRemove
        className="close-icon"
        icon={faXmark}
        label={`Remove ${link.value}`}
        onClick={onFirstClick(onRemove)}
      />
    </StyledPlace>
  );
}

const StyledTiles = styled.div`
  display: flex;
  flex-wrap: wrap;
`;

const StyledPlace = styled.div`
  position: relative;
`;

const StyledTile = styled.div`
  ${appTile}
  border: 2px solid transparent;
  cursor: grab;
  touch-action: manipulation;
  ${focusRing}
  ${({ theme }) => css`
    *:hover > & {
      border-color: ${theme.color.neutral[200]};
      background: ${theme.color.neutral[100]};
    }
  `}
`;

const StyledRemove = styled(Icon)`
  position: absolute;
  inset: 0.25rem 0.25rem auto auto;
  width: 1.5rem;
  min-width: 1.5rem;
  height: 1.5rem;
  border-radius: 50%;
  background: ${({ theme }) => theme.color.neutral[600]};
  color: ${({ theme }) => theme.color.white};
  font-size: 0.875rem;
  transition: opacity 0.25s;
  ${mouseOnly(css`
    *:not(:hover) > &:not(:focus-visible) {
      opacity: 0;
    }
  `)}
`;
