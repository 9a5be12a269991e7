import type { ComponentType } from 'react';
import { PostContextMode } from '../PostContext/types';
import { usePostContextState } from '../PostContext/usePostContextState';
import { ValidationWrapper } from '../ValidationWrapper';
import type { PostFieldProps } from './PostFieldProps';

/** A field that readers see in one way and writers in another, who are also told what is wrong with it. */
export function inTwoModes(
  ViewMode: ComponentType<PostFieldProps>,
  AddEditMode: ComponentType<PostFieldProps>,
) {
  return function FieldInTwoModes(props: PostFieldProps) {
    const { mode } = usePostContextState();
    if (mode === PostContextMode.view) return <ViewMode {...props} />;
    return (
      <ValidationWrapper inputName={props.name}>
        <AddEditMode {...props} />
      </ValidationWrapper>
    );
  };
}
