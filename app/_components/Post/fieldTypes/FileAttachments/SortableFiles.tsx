/*
 * Makes a list of file cards sortable with dnd-kit. The parent owns the order: a drop only reports
 * two ids through onMove, and the new order arrives as new items. Two animations share the list,
 * dnd-kit's while dragging and auto-animate's for other moves, so the second is switched off
 * during a drag.
 */
import { closestCenter, DndContext, DragOverlay } from '@dnd-kit/core';
import { SortableContext, useSortable, verticalListSortingStrategy } from '@dnd-kit/sortable';
import type { AutoAnimationPlugin } from '@formkit/auto-animate';
import { useAutoAnimate } from '@formkit/auto-animate/react';
import { useDragSensors } from 'app/_helpers/hooks/useDragSensors';
import styled from 'app/theme/styled';
import { type MouseEvent, type ReactNode, type TouchEvent, useState } from 'react';
import type { FileItem } from './FileItem';
import { StyledCard, StyledName, StyledNameRow } from './FilePreview/styledComponents';

type Id = FileItem['id'];

interface SortableFilesProps {
  items: readonly FileItem[];
  /**
   * Stops dragging for the whole list. Deleted files can't be dragged in any case.
   */
  isDisabled: boolean;
  /** Must return the same key after an upload, when the file gets the id of its attachment. */
  getKey: (item: FileItem) => Id;
  /** Called when a file was dropped on another one's place. */
  onMove: (id: Id, targetId: Id) => void;
  children: (item: FileItem) => ReactNode;
}

/** Sorts files by drag and drop. The cards mark their handle as "drag-handle". */
export function SortableFiles({ items, isDisabled, getKey, onMove, children }: SortableFilesProps) {
  const sensors = useDragSensors();
  // The file shown in the overlay, which follows the pointer. Undefined when nothing is dragged.
  const [dragged, setDragged] = useState<FileItem>();
  // Animates files that were moved with a button. A dragged file is already in its place.
  const [list, enableGliding] = useAutoAnimate<HTMLDivElement>(glide);
  // Runs after a drop and after a cancelled drag, so that neither leaves the overlay open or
  // gliding off.
  const end = () => {
    setDragged(undefined);
    // The delay lets the order after a drop render first. Otherwise the cards would glide once
    // more to places they already have.
    window.setTimeout(() => enableGliding(true), 200);
  };
  return (
    <DndContext
      sensors={sensors}
      collisionDetection={closestCenter}
      onDragStart={({ active }) => {
        enableGliding(false);
        setDragged(items.find(({ id }) => id === active.id));
      }}
      onDragCancel={end}
      onDragEnd={({ active, over }) => {
        end();
        // Without a target, or on the file's own place, the order stays as it is.
        if (over && over.id !== active.id) onMove(active.id, over.id);
      }}
    >
      <SortableContext items={items.map(({ id }) => id)} strategy={verticalListSortingStrategy}>
        <div ref={list}>
          {items.map((item) => (
            <SortableFile key={getKey(item)} id={item.id} isDisabled={isDisabled || Boolean(item.deleted)}>
              {children(item)}
            </SortableFile>
          ))}
        </div>
      </SortableContext>
      <DragOverlay>
        {dragged && (
          <StyledCard>
            <StyledDraggedRow>
              <StyledName>{dragged.saved?.name}</StyledName>
            </StyledDraggedRow>
          </StyledCard>
        )}
      </DragOverlay>
    </DndContext>
  );
}

/**
 * Slides a card that stays in the list from its old place to its new one. Added and removed cards
 * get no frames and a duration of 0, so they appear and vanish at once.
 */
const glide: AutoAnimationPlugin = (element, action, before, after) => {
  // A card that moves up from top 100 to top 40 gets 60: it starts 60px below its new place and
  // slides up to it.
  const distance = action === 'remain' && before && after ? before.top - after.top : 0;
  const frames = distance ? [{ transform: `translateY(${distance}px)` }, { transform: 'none' }] : [];
  return new KeyframeEffect(element, frames, { duration: distance ? 200 : 0, easing: 'ease-out' });
};

/**
 * Only the vertical part of the transform is used, so cards stay in their column and aren't
 * scaled.
 */
function SortableFile({ id, isDisabled, children }: { id: Id; isDisabled: boolean; children: ReactNode }) {
  const { setNodeRef, listeners, transform, transition, isDragging } = useSortable({
    id,
    disabled: isDisabled,
  });
  // Stands between the card and dnd-kit's listeners, which would otherwise start a drag from
  // anywhere on the card.
  const start = (event: MouseEvent | TouchEvent) => {
    const target = event.target as Element;
    // A press must begin inside the handle. Videos and inputs within it are left out, so that
    // their own controls keep working.
    if (!target.closest('.drag-handle') || target.closest('video, input')) return;
    // Passes the event on to the listener of the same kind. If there is none, nothing happens.
    listeners?.[event.type === 'touchstart' ? 'onTouchStart' : 'onMouseDown']?.(event);
  };
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: each file also has buttons to move it
    <div
      ref={setNodeRef}
      className={isDragging ? 'sortable-ghost' : undefined}
      onMouseDown={start}
      onTouchStart={start}
      style={{
        transform: transform ? `translateY(${transform.y}px)` : undefined,
        transition,
        opacity: isDragging ? 0.3 : undefined,
      }}
    >
      {children}
    </div>
  );
}

const StyledDraggedRow = styled(StyledNameRow)`
  padding: 0 0.75rem;
`;
