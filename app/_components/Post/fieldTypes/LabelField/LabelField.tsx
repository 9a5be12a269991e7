/*
 * Displays one of the label's two texts, depending on the mode, and renders it as HTML content if
 * it contains links.
 */
import { LabelField as LabelBox } from 'app/_components/FormElements';
import { MessageHTMLContent } from 'app/_components/HTMLContent';
import type { PostFieldProps } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { PostContextMode } from 'app/_components/Post/PostContext/types';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { find } from 'linkifyjs';

/** A text from the form itself, with different versions for readers and authors. */
export function LabelField({ label }: Pick<PostFieldProps, 'label'>) {
  const { mode } = usePostContextState();
  if (mode !== PostContextMode.view) return <LabelBox label={withLinks(label.input)} />;
  // Readers get no empty box if there is no text for them.
  return label.post ? <LabelBox label={withLinks(label.post)} /> : null;
}

/**
 * Text in which linkify finds nothing stays a plain string, and null, undefined or an empty text
 * is returned as it is.
 */
function withLinks(text?: string | null) {
  return text && find(text).length > 0 ? <MessageHTMLContent textContent={text} /> : text;
}
