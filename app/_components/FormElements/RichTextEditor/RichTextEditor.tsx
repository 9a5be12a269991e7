import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { escape } from 'es-toolkit/string';

interface RichTextEditorProps {
  /** Called with HTML. */
  onChange: (html: string) => void;
  placeholder?: string;
  padded?: boolean;
  disableAutocomplete?: boolean;
  pluginConfig?: { emojiEnabled?: boolean; imageEnabled?: boolean };
}

/** Takes plain text so far. */
export function RichTextEditor({ onChange, placeholder }: RichTextEditorProps) {
  return (
    <StyledTextArea
      placeholder={placeholder}
      onChange={({ target }) => onChange(escape(target.value).replaceAll('\n', '<br>'))}
    />
  );
}

const StyledTextArea = styled.textarea`
  box-sizing: border-box;
  width: 100%;
  height: 8.625rem;
  margin-bottom: 0.5rem;
  padding: 0.75rem;
  border: none;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
  color: ${({ theme }) => theme.color.neutral[600]};
  font: 600 0.875rem / 1.25rem ${({ theme }) => theme.font.family};
  resize: vertical;
  ${focusRing}
`;
