/*
 * Previews an app icon and reports a new one to the parent, as a file or as a URL. Both ways end
 * in `imageUrl`, which only feeds the preview and the URL field; the parent gets the choice
 * through one of the two callbacks. A chosen file is previewed through an object URL, which is
 * released when another file replaces it or the component unmounts.
 */
import { Container, Input } from 'app/_components/FormElements';
import { Button } from 'app/_components/FormElements/NewButton';
import { errorMsg } from 'app/_helpers/errorMsg';
import { measureImage } from 'app/_helpers/measureImage';
import { publishedAppSettings } from 'app/_helpers/zelto';
import styled from 'app/theme/styled';
import { type ChangeEvent, useEffect, useRef, useState } from 'react';

interface MiniAppIconProps {
  defaultIcon?: string;
  handleFileChange: (file: File) => void;
  handleUrlChange: (url: string) => void;
}

/** Selects an icon from the device or by its URL, with a preview. */
export default function MiniAppIcon({ defaultIcon, handleFileChange, handleUrlChange }: MiniAppIconProps) {
  // `||` also skips an empty `defaultIcon`, so the published app's icon is used in that case too.
  const [imageUrl, setImageUrl] = useState(defaultIcon || publishedAppSettings().app_icon_url || '');
  const [showUrl, setShowUrl] = useState(false);
  const fileInput = useRef<HTMLInputElement>(null);
  // A ref, because the cleanup on unmount has to see the latest URL. With a state, the effect that
  // runs once would keep the first one.
  const fileUrl = useRef('');
  useEffect(() => () => URL.revokeObjectURL(fileUrl.current), []);

  const chooseFile = async ({ target }: ChangeEvent<HTMLInputElement>) => {
    const file = target.files?.[0];
    // Cancelling the file picker can leave no file, and the current icon then stays.
    if (!file) return;
    // So that the same file can be selected again.
    target.value = '';
    errorMsg();
    // If this rejects, the error goes to `errorMsg` and the steps below don't run, so the preview
    // and the parent keep the previous icon.
    await measureImage(file);
    // Frees the previous file's memory. This has to happen before the ref is overwritten, because
    // nothing else holds that URL for a later release.
    URL.revokeObjectURL(fileUrl.current);
    fileUrl.current = URL.createObjectURL(file);
    setImageUrl(fileUrl.current);
    handleFileChange(file);
  };
  const enterUrl = ({ target: { value } }: ChangeEvent<HTMLInputElement>) => {
    // Emptying the field, for instance to paste another address, keeps the last icon and isn't
    // reported.
    if (!value) return;
    setImageUrl(value);
    handleUrlChange(value);
  };
  // `JSON.stringify` puts the URL in quotes and escapes any quotes in it, so a name such as
  // `icon(1).png` doesn't end the CSS `url()` at its parenthesis.
  return (
    <Container label="MiniApp Icon">
      <StyledRow>
        <StyledPreview style={{ backgroundImage: `url(${JSON.stringify(imageUrl)})` }} />
        <StyledControls>
          <input
            ref={fileInput}
            hidden
            type="file"
            accept="image/*"
            name="icon"
            onChange={(event) => void chooseFile(event).catch(errorMsg)}
          />
          <Button
            center
            text="Choose image"
            onClick={(event) => {
              // Keeps the button from submitting a form around it.
              event.preventDefault();
              // The file input is hidden, so this button opens its picker.
              fileInput.current?.click();
            }}
          />
          OR
          <Button
            center
            quaternary
            withBorder
            text="Submit a link to an image"
            onClick={(event) => {
              event.preventDefault();
              setShowUrl(!showUrl);
            }}
          />
        </StyledControls>
      </StyledRow>
      {showUrl && <Input label="URL" name="url" defaultValue={imageUrl} onChange={enterUrl} />}
    </Container>
  );
}

const StyledRow = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  justify-content: center;
  gap: 0.75rem;
`;

/**
 * With equal radii of 50%, a box of 175 by 110 pixels becomes an ellipse. The image fills its
 * width, and what exceeds the height is cut off evenly at the top and bottom.
 */
const StyledPreview = styled.div`
  flex: none;
  width: 175px;
  height: 110px;
  border-radius: 50%;
  background: center / 100% auto no-repeat;
`;

const StyledControls = styled.div`
  display: flex;
  flex: 1;
  flex-direction: column;
  align-items: center;
  gap: 0.25rem;
`;
