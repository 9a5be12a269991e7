/*
 * Wraps two components into one field that switches on the editor's mode at each render.
 */
import { PostContextMode } from 'app/_components/Post/PostContext/types';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { ValidationWrapper } from 'app/_components/Post/ValidationWrapper';
import type { ComponentType } from 'react';
import type { PostFieldProps } from './PostFieldProps';

/** Creates a field with separate components for readers and authors. Authors also see validation errors. */
export function inTwoModes(
  ViewMode: ComponentType<PostFieldProps>,
  AddEditMode: ComponentType<PostFieldProps>,
) {
  // Every call of `inTwoModes` creates a new component type. It should be called once per field,
  // outside of rendering, or React would remount the field and lose its state.
  return function FieldInTwoModes(props: PostFieldProps) {
    const { mode } = usePostContextState();
    // Every mode other than viewing gets the authors' component.
    if (mode === PostContextMode.view) return <ViewMode {...props} />;
    return (
      <ValidationWrapper inputName={props.name}>
        <AddEditMode {...props} />
      </ValidationWrapper>
    );
  };
}
