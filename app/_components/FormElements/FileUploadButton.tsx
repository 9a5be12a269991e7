import type { ChangeEventHandler } from 'react';
import { Button } from './Button';
import { Input } from './Input';
import type { Styles } from './legacyKit';

interface FileUploadButtonProps {
  title: string;
  /** The event's target has the selected image as its first file. */
  handleFileChange: ChangeEventHandler<HTMLInputElement>;
  wrapperCSS?: Styles;
}

const buttonClick = () => undefined;

/** @deprecated A button to select an image, for the legacy screens. An invisible file input covers it. */
export function FileUploadButton({ title, handleFileChange, wrapperCSS }: FileUploadButtonProps) {
  return (
    <div style={{ position: 'relative', width: '100%', overflow: 'hidden', ...wrapperCSS }}>
      <div inert>
        <Button type="button" title={title} action={buttonClick} styles={{ margin: 'unset' }} />
      </div>
      <Input
        type="file"
        aria-label={title}
        name="file"
        title=""
        accept="image/*"
        handleChange={handleFileChange}
        inputCSS={{ position: 'absolute', top: 8, left: 0, fontSize: 100, opacity: 0, cursor: 'pointer' }}
      />
    </div>
  );
}
