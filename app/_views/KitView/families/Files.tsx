/*
 * Shows how files are taken in and given out: a drop area with image previews, a file entry, a
 * download button and the version panel of the phone app. Chosen files go from the dropzone hook
 * into local state, and the previews are drawn from there; nothing here uploads them.
 */
import { InlineFile } from 'app/_components/File';
import { Button } from 'app/_components/FormElements';
import { downloadFile, getPreviewUrl } from 'app/_helpers';
import { useUniversalDropzone } from 'app/_helpers/hooks';
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { Specimen } from 'app/_views/KitView/Specimen';
import { NativeAppVersionManagement } from 'app/native';
import { useState } from 'react';

export default function Files() {
  const [files, setFiles] = useState<UploadableFile[]>([]);
  // The state setter is the callback itself, so a new choice replaces the earlier files instead of
  // adding to them.
  const { rootProps, getInputProps, isDragActive } = useUniversalDropzone({
    accept: 'image/*',
    callback: setFiles,
  });
  // The root props go on the wrapper and the input props on the input inside it, so dropping and
  // choosing end in the same callback.
  return (
    <>
      <Specimen name="Drop area for images">
        <div {...rootProps}>
          <input {...getInputProps()} />
          <Button text={isDragActive ? 'Drop them' : 'Choose or drop'} />
        </div>
        {files.map((file) => (
          <img key={file.name} src={getPreviewUrl(file)} alt={file.name} height={80} />
        ))}
      </Specimen>
      <Specimen name="File">
        <InlineFile file={{ name: 'tide-table.pdf', size: 2500 }} />
        <Button text="Download" onClick={() => downloadFile('/logo.svg')} />
      </Specimen>
      <Specimen name="Phone app">
        <NativeAppVersionManagement />
      </Specimen>
    </>
  );
}
