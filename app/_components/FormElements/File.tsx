import { useDropzone } from 'react-dropzone';

/** @deprecated A place to drop files on the older screens; nobody hears of them yet. */
export function File() {
  const { getRootProps, getInputProps } = useDropzone();
  return (
    <div {...getRootProps()}>
      <input {...getInputProps()} />
      <p>Drop some files here</p>
    </div>
  );
}
