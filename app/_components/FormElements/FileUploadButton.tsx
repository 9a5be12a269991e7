import type { ChangeEventHandler } from 'react';
import { Button } from './Button';
import { Input } from './Input';
import type { Styles } from './olderKit';

interface FileUploadButtonProps {
  title: string;
  /** The chosen picture is the first of the target's files. */
  handleFileChange: ChangeEventHandler<HTMLInputElement>;
  wrapperCSS?: Styles;
}

const buttonClick = () => undefined;

/** @deprecated A picture's button on the older screens: an invisible file field lies over it and takes its clicks. */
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
