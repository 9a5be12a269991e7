import { type EditorHandle, RichTextEditor } from 'app/_components/FormElements/RichTextEditor';
import type { EditorSettings } from 'app/_components/FormElements/RichTextEditor/getEditorConfig';
import type { RichTextEditorProps } from 'app/_components/FormElements/RichTextEditor/RichTextEditorProps';
import styled from 'app/theme/styled';
import { useEffect, useRef } from 'react';

interface TalEditorProps {
  /** HTML; without any the editor waits for it. */
  value?: string | null;
  onChange: (html: string) => void;
  toolbars?: EditorSettings;
  choices?: RichTextEditorProps['choices'];
  /** Of the text, in pixels. */
  height?: number;
}

const GROUPS = [['bold', 'italic', 'underline'], ['undo', 'redo'], ['insertLink']];
const TOOLBARS: EditorSettings = {
  allButtons: Object.fromEntries(
    GROUPS.map((buttons, index) => [`group${index}`, { buttons, buttonsVisible: buttons.length }]),
  ),
  mobileButtons: { left: GROUPS.flat(), right: [] },
};

/** @deprecated The small editor of the older screens for a room's description. It shows what its owner holds. */
export default function TalEditor({
  value,
  onChange,
  toolbars = TOOLBARS,
  choices,
  height = 300,
}: TalEditorProps) {
  const editor = useRef<EditorHandle>(null);
  // What comes back from the owner is older than what has been typed since.
  const held = useRef(value);
  useEffect(() => {
    if (value !== held.current) editor.current?.setHTML(value ?? '');
    held.current = value;
  }, [value]);
  if (typeof value !== 'string') return null;
  return (
    <StyledPlace height={height}>
      <RichTextEditor
        editorRef={editor}
        modelState={value}
        onChange={(html) => {
          held.current = html;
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
