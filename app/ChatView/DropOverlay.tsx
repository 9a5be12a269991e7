/*
 * Takes over the chat while files are dragged across it, passes dropped files to the room's attach
 * function and then reports that the drag is over. ChatView mounts it when a drag with files
 * enters and unmounts it in `onEnd`, so a drop and a drag that leaves both have to reach that
 * callback.
 */
import { faUpload } from '@fortawesome/free-solid-svg-icons/faUpload';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useUniversalDropzone } from 'app/_helpers/hooks/useUniversalDropzone';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import { useAttachFiles } from './useAttachFiles';

interface DropOverlayProps {
  roomId: number;
  /** Called when the files were dropped or dragged away. */
  onEnd: () => void;
}

/** Covers the chat while files are dragged over it. */
export function DropOverlay({ roomId, onEnd }: DropOverlayProps) {
  const attachFiles = useAttachFiles(roomId);
  // Clicks and keys are switched off because the layer exists only during a drag.
  const { rootProps, getInputProps } = useUniversalDropzone({
    noClick: true,
    noKeyboard: true,
    onDragLeave: onEnd,
    // Attaching starts before `onEnd`, which makes ChatView unmount this component.
    callback: (files) => {
      attachFiles(files);
      onEnd();
    },
  });
  return (
    <StyledLayer {...rootProps}>
      <input {...getInputProps()} />
      <StyledBox>
        <Glyph icon={faUpload} />
        <T4>Drop files anywhere</T4>
      </StyledBox>
    </StyledLayer>
  );
}

const StyledLayer = styled.div`
  position: absolute;
  inset: 0;
  z-index: 10;
  background: color-mix(in srgb, ${({ theme }) => theme.color.white} 80%, transparent);
`;

const StyledBox = styled.div`
  position: absolute;
  top: 30%;
  left: 50%;
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 1rem;
  padding: 2rem;
  border: 2px dashed ${({ theme }) => theme.color.neutral[400]};
  border-radius: 0.75rem;
  font-size: 2.5rem;
  text-align: center;
  transform: translate(-50%, -50%);
`;
