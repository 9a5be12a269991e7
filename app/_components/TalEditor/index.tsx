import { type EditorHandle, RichTextEditor } from 'app/_components/FormElements/RichTextEditor';
import type { EditorSettings } from 'app/_components/FormElements/RichTextEditor/getEditorConfig';
import type { RichTextEditorProps } from 'app/_components/FormElements/RichTextEditor/RichTextEditorProps';
import styled from 'app/theme/styled';
import { useEffect, useRef } from 'react';

interface TalEditorProps {
  /** HTML. Null or undefined while it is loading. */
  value?: string | null;
  onChange: (html: string) => void;
  toolbars?: EditorSettings;
  choices?: RichTextEditorProps['choices'];
  /** The height of the text in pixels. */
  height?: number;
}

const GROUPS = [['bold', 'italic', 'underline'], ['undo', 'redo'], ['insertLink']];
const TOOLBARS: EditorSettings = {
  allButtons: Object.fromEntries(
    GROUPS.map((buttons, index) => [`group${index}`, { buttons, buttonsVisible: buttons.length }]),
  ),
  mobileButtons: { left: GROUPS.flat(), right: [] },
};

/** @deprecated The small editor for a room's description on the legacy screens. It is controlled. */
export default function TalEditor({
  value,
  onChange,
  toolbars = TOOLBARS,
  choices,
  height = 300,
}: TalEditorProps) {
  const editor = useRef<EditorHandle>(null);
  // Ignores values that the editor has reported itself, since the member may have typed more.
  const latestValue = useRef(value);
  useEffect(() => {
    if (value !== latestValue.current) editor.current?.setHTML(value ?? '');
    latestValue.current = value;
  }, [value]);
  if (typeof value !== 'string') return null;
  return (
    <StyledPlace height={height}>
      <RichTextEditor
        editorRef={editor}
        modelState={value}
        onChange={(html) => {
          latestValue.current = html;
          onChange(html);
        }}
        placeholder="Enter the Room Description"
        pluginConfig={PLAIN}
        customSettings={toolbars}
        choices={choices}
      />
    </StyledPlace>
  );
}

const PLAIN = { emojiEnabled: false, imageEnabled: false };

const StyledPlace = styled('div', { shouldForwardProp: (name) => name !== 'height' })<{ height: number }>`
  [role='textbox'] {
    min-height: ${({ height }) => height}px;
  }
`;
