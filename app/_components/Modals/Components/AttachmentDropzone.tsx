import { InlineFile } from 'app/_components/File';
import { DropView } from 'app/_components/Modals/modalBodies/FileAttachmentModalBody/DropView';
import { isOnDevice, type UploadableFile } from 'app/_helpers/uploadFile';
import styled from 'app/theme/styled';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

/** The selected files in the legacy format. */
export interface AttachmentDropState {
  hasFile: boolean;
  files: readonly UploadableFile[];
  /** The content of a single file as a data URL. */
  preview: string;
  /** "image", "video" and so on, or "multi" for several files. */
  type: string;
  count: number;
  /** When the first file was last modified. */
  tempId: number;
}

export const NOTHING_CHOSEN: AttachmentDropState = {
  hasFile: false,
  files: [],
  preview: '',
  type: '',
  count: 0,
  tempId: 0,
};

const readContent = (file: UploadableFile) =>
  new Promise<string>((resolve, reject) => {
    if (isOnDevice(file)) return resolve('');
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });

async function describe(files: readonly UploadableFile[]): Promise<AttachmentDropState> {
  const [first, ...others] = files;
  if (!first) return NOTHING_CHOSEN;
  const isSingle = others.length === 0;
  const [kind = '', subtype] = first.type.split('/');
  return {
    hasFile: true,
    files,
    preview: isSingle ? await readContent(first) : '',
    type: isSingle ? (subtype === undefined ? '' : kind) : 'multi',
    count: files.length,
    tempId: isOnDevice(first) ? 0 : first.lastModified,
  };
}

/** A drop area that reports the selected files, and an empty selection when it mounts. */
export default function AttachmentDropzone({
  notifyOfFile,
}: {
  notifyOfFile: (selection: AttachmentDropState) => void;
}) {
  const [selection, setSelection] = useState(NOTHING_CHOSEN);
  const newest = useRef<readonly UploadableFile[]>([]);
  const report = useEffectEvent(notifyOfFile);
  useEffect(() => report(selection), [selection]);

  const take = async (files: UploadableFile[]) => {
    newest.current = files;
    // If a file can't be read, keeps the previous selection.
    const next = await describe(files).catch(() => undefined);
    // Reading a large file may finish after another one was selected.
    if (next && newest.current === files) setSelection(next);
  };
  return (
    <DropView onTake={(files) => void take(files)}>
      {selection.hasFile && <Selection {...selection} />}
    </DropView>
  );
}

function Selection({ files, type, preview }: AttachmentDropState) {
  if (type === 'image' && preview) return <StyledImage src={preview} alt={files[0]?.name ?? ''} />;
  return (
    <StyledFiles>
      {files.map((file) => (
        <InlineFile key={`${file.name} ${file.size}`} file={file} />
      ))}
    </StyledFiles>
  );
}

const StyledImage = styled.img`
  max-width: 100%;
  max-height: 300px;
`;

const StyledFiles = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.4rem;
  width: 100%;
  padding: 0.5rem;
`;
