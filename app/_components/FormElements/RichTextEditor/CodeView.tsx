/*
 * Formats the given HTML once and mounts a CodeMirror editor on it. From then on the editor owns
 * the text: edits leave through onChange, and later values of html are not read. A parent can
 * therefore pass the edited text back without moving the caret.
 */
import { defaultKeymap, history, historyKeymap, indentWithTab } from '@codemirror/commands';
import { html as htmlLanguage } from '@codemirror/lang-html';
import { defaultHighlightStyle, indentUnit, syntaxHighlighting } from '@codemirror/language';
import { EditorState } from '@codemirror/state';
import { EditorView, keymap, lineNumbers } from '@codemirror/view';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import styled from 'app/theme/styled';
import { html as beautify } from 'js-beautify';
import { useEffect, useRef, useState } from 'react';

interface CodeViewProps {
  html: string;
  /** Called when the member edits the code, not when it is first formatted. */
  onChange: (html: string) => void;
}

/** Shows the text as HTML code. */
export default function CodeView({ html, onChange }: CodeViewProps) {
  const container = useRef<HTMLDivElement>(null);
  // Lets the editor call the newest onChange without being rebuilt for each new function.
  const latestChange = useLatest(onChange);
  // State keeps the first result. A changing source would rerun the effect and destroy the editor
  // with its undo history.
  const [source] = useState(() => beautify(html, FORMAT));

  useEffect(() => {
    if (!container.current) return;
    const view = new EditorView({
      parent: container.current,
      state: EditorState.create({
        doc: source,
        extensions: [
          lineNumbers(),
          history(),
          htmlLanguage({ autoCloseTags: false }),
          syntaxHighlighting(defaultHighlightStyle),
          indentUnit.of('\t'),
          EditorState.tabSize.of(2),
          EditorView.lineWrapping,
          EditorView.contentAttributes.of({ 'aria-label': 'HTML' }),
          keymap.of([...defaultKeymap, ...historyKeymap, indentWithTab]),
          EditorView.updateListener.of(({ docChanged, state }) => {
            // Updates also come for caret moves, which must not be reported as edits.
            if (docChanged) latestChange.current(state.doc.toString());
          }),
        ],
      }),
    });
    view.focus();
    // Without this, a repeated effect would leave a second editor in the container.
    return () => view.destroy();
  }, [source, latestChange]);

  return <StyledCode ref={container} />;
}

/**
 * One tab per level, like the editor's indentUnit. A wrap length of 0 leaves long lines whole, and
 * the editor wraps them on screen.
 */
const FORMAT = {
  end_with_newline: true,
  indent_inner_html: true,
  extra_liners: ['p', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'blockquote', 'pre', 'ul', 'ol', 'table', 'dl'],
  brace_style: 'expand' as const,
  indent_char: '\t',
  indent_size: 1,
  wrap_line_length: 0,
};

/** White in dark mode, too, since the syntax colors need it. */
const StyledCode = styled.div`
  max-height: 50vh;
  overflow: auto;
  background: white;
  color: #333333;
  font-size: 13px;
  .cm-editor {
    min-height: 138px;
  }
`;
