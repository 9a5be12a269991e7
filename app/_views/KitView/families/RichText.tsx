/*
 * Renders the rich text editor in several setups. The first editor reports its HTML, which is
 * printed below it, and the chat collects texts sent with Enter. The others show stored content, a
 * narrow width and a bare variant.
 */
import { CustomEditor, type EditorHandle } from 'app/_components/FormElements/RichTextEditor';
import { Specimen } from 'app/_views/KitView/Specimen';
import { storedTexts } from 'app/testing/storedTexts';
import styled from 'app/theme/styled';
import { useRef, useState } from 'react';

/**
 * The HTML is rendered as a text child, which React escapes, so the tags themselves can be read
 * under the editor.
 */
export default function RichText() {
  const [html, setHTML] = useState('');
  return (
    <>
      <Specimen name="Post">
        <StyledWide>
          <CustomEditor label="Body" onChange={setHTML} />
          <pre>{html}</pre>
        </StyledWide>
      </Specimen>
      <Specimen name="Stored text">
        <StyledWide>
          <CustomEditor defaultValue={Object.values(storedTexts).join('')} />
        </StyledWide>
      </Specimen>
      <Specimen name="Chat">
        <StyledWide>
          <Chat />
        </StyledWide>
      </Specimen>
      <Specimen name="Narrow">
        <StyledNarrow>
          <CustomEditor pluginConfig={{ imageEnabled: false }} />
        </StyledNarrow>
      </Specimen>
      <Specimen name="Without toolbar">
        <StyledNarrow>
          <CustomEditor hideToolbar hasDefaultMinHeight={false} disableAutocomplete placeholder="A line" />
        </StyledNarrow>
      </Specimen>
    </>
  );
}

/**
 * Adds the text to the list on Enter and passes the list's length as resetModel. The length
 * changes even when the same text is sent twice: 0, 1, 2.
 */
function Chat() {
  const [sent, setSent] = useState<string[]>([]);
  const editor = useRef<EditorHandle>(null);
  return (
    <>
      <CustomEditor
        editorRef={editor}
        disableEnter
        toolbarBottom
        hasMaxHeight
        hasDefaultMinHeight={false}
        enableRoomImagePasteFormatter
        resetModel={sent.length}
        onEnterPress={(_event, text) => setSent([...sent, text])}
      />
      <pre>{sent.join('\n')}</pre>
    </>
  );
}

/**
 * In the pre, pre-wrap keeps the line breaks that Chat puts between messages, and overflow-wrap
 * breaks long unbroken strings.
 */
const StyledWide = styled.div`
  width: 44rem;
  max-width: 100%;
  pre {
    white-space: pre-wrap;
    overflow-wrap: anywhere;
  }
`;

const StyledNarrow = styled.div`
  width: 22rem;
  max-width: 100%;
`;
