/*
 * Maps the type names of form fields to the components that render them. Several types share a
 * component, which then has to tell them apart by its props. A lookup can yield undefined, so
 * callers must handle that case.
 */
import { type ComponentType, createElement } from 'react';
import {
  AltPostId,
  Checkbox,
  Contact,
  DatasetSelect,
  DateField,
  Dropdown,
  EventDatetime,
  FileAttachmentsField,
  InputFormField,
  LabelField,
  Mention,
  PostTextarea,
  Prerequisites,
  ViewerInput,
} from './fieldTypes';
import type { PostFieldProps } from './fieldTypes/PostFieldProps';

/**
 * Call this only at module level: each call creates a new component type, and React would remount
 * the field if that happened during rendering. The file type comes last and so overrides one in
 * the props.
 */
const withFileType = (fileType: 'video' | 'image') => (props: PostFieldProps) =>
  createElement(FileAttachmentsField, { ...props, fileType });

/** The component of each field type. Unknown types show a notice instead. */
export const fieldTypeMap: Partial<Record<string, ComponentType<PostFieldProps>>> = {
  input: InputFormField,
  input_long: InputFormField,
  input_double: InputFormField,
  price: InputFormField,
  textarea: PostTextarea,
  label: LabelField,
  mention: Mention,
  checkbox: Checkbox,
  date: DateField,
  event_datetime: EventDatetime,
  dropdown: Dropdown,
  dataset_select: DatasetSelect,
  contact: Contact,
  alt_post_id: AltPostId,
  prereq_ids: Prerequisites,
  viewer_input: ViewerInput,
  atoms: FileAttachmentsField,
  files: FileAttachmentsField,
  images: withFileType('image'),
  video_private: withFileType('video'),
};
