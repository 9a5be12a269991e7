/*
 * Turns a button into a picker for a single image, which is uploaded as soon as it is chosen. The
 * caller supplies the upload and its loading flag, so the same component serves different images.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import type { PhraseId } from '__generated__/phrases';
import { Button } from 'app/_components/FormElements';
import { SavingToast } from 'app/_components/ToastNotifications';
import { useUniversalDropzone } from 'app/_helpers/hooks/useUniversalDropzone';
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';

interface SelectImageProps {
  icon: IconDefinition;
  text: PhraseId;
  savingText: PhraseId;
  upload: (file: UploadableFile) => Promise<void>;
  loading: boolean;
}

export function SelectImage({ icon, text, savingText, upload, loading }: SelectImageProps) {
  const message = useTranslate({ id: savingText });
  const { rootProps, getInputProps } = useUniversalDropzone({
    accept: 'image/*',
    multiple: false,
    noDrag: true,
    noKeyboard: true,
    // With an empty selection the first element is undefined, and nothing is uploaded.
    callback: ([file]) => file && void upload(file),
  });
  // The button has no click handler of its own, so it has to stay inside the div that carries
  // rootProps.
  return (
    <>
      {loading && <SavingToast message={`${message}...`} />}
      <div {...rootProps}>
        <input {...getInputProps()} />
        <Button secondary text={<Translate id={text} />} rightIcon={icon} />
      </div>
    </>
  );
}
