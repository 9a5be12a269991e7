import { useDropzone } from 'react-dropzone';

/** @deprecated A drop area of the legacy screens, which ignores the dropped files. */
export function File() {
  const { getRootProps, getInputProps } = useDropzone();
  return (
    <div {...getRootProps()}>
      <input {...getInputProps()} />
      <p>Drop some files here</p>
    </div>
  );
}
