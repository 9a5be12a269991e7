/*
 * Offers a file dialog, opened through a hidden input, and a form for a URL. Both ways close the
 * popup first, which restores the selection in the text, and insert the images afterwards.
 */
import { faUpload } from '@fortawesome/free-solid-svg-icons/faUpload';
import type { PopupProps } from 'app/_components/FormElements/RichTextEditor/toolbar/Command';
import { useInsertFiles } from 'app/_components/FormElements/RichTextEditor/useInsertFiles';
import { Glyph } from 'app/_components/Icon/Glyph';
import { isSafeUrl } from 'app/_helpers/isSafeUrl';
import { useRef, useState } from 'react';
import { StyledActions, StyledForm, StyledMenuItem, StyledSubmit } from './menuElements';

/** Inserts images from the device or from a URL. */
export function ImagePopup({ engine, close }: PopupProps) {
  const insertFiles = useInsertFiles(true);
  const files = useRef<HTMLInputElement>(null);
  const [imageUrl, setUrl] = useState('');
  return (
    <>
      <StyledMenuItem type="button" onClick={() => files.current?.click()}>
        <Glyph icon={faUpload} />
        Upload Image
      </StyledMenuItem>
      <input
        ref={files}
        type="file"
        accept="image/*"
        multiple
        hidden
        aria-label="Image files"
        onChange={({ target }) => {
          close();
          // The popup is already unmounted here, but target still refers to the input, so its
          // files can be read.
          void insertFiles(Array.from(target.files ?? []), engine);
        }}
      />
      <StyledForm
        onSubmit={(event) => {
          event.preventDefault();
          // React passes events up the component tree even out of a popover, so without this the
          // submit would also reach a form around the editor.
          event.stopPropagation();
          close();
          // The popup has closed by now, so a URL that fails this check leaves the text as it was.
          if (isSafeUrl(imageUrl)) engine.insertImages([imageUrl]);
        }}
      >
        <label>
          By URL
          <input
            type="url"
            value={imageUrl}
            onChange={(event) => setUrl(event.target.value)}
            placeholder="https://"
            required
          />
        </label>
        <StyledActions>
          <StyledSubmit type="submit">Insert</StyledSubmit>
        </StyledActions>
      </StyledForm>
    </>
  );
}
