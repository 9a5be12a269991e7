/*
 * Edits the link at the caret if there is one, otherwise inserts a new one. The link and the
 * selected text are read once, when the popup opens, and kept while the member types in the
 * fields. Saving and unlinking close the popup first, which restores the selection, and then
 * change the text through the engine.
 */
import type { PopupProps } from 'app/_components/FormElements/RichTextEditor/toolbar/Command';
import { isSafeUrl } from 'app/_helpers/isSafeUrl';
import { escape } from 'es-toolkit';
import { useState } from 'react';
import { StyledActions, StyledForm, StyledSecondary, StyledSubmit } from './menuElements';

/** Turns the selection into a link, or edits the link at the caret. */
export function LinkPopup({ engine, close }: PopupProps) {
  const [link] = useState(() => engine.elementAtCaret('a'));
  const [selected] = useState(() => link?.textContent ?? engine.selection.read()?.toString() ?? '');
  const [url, setUrl] = useState(link?.getAttribute('href') ?? '');
  const [text, setText] = useState(selected);

  const save = () => {
    close();
    const href = withScheme(url.trim());
    if (!isSafeUrl(href)) return;
    // Unchanged text leaves the nodes inside a link alone, so bold parts stay bold, while setting
    // textContent would flatten them. With nothing selected and nothing typed, both are empty but
    // don't count as the same: a new link then shows its URL as text.
    const isSameText = text === selected && text !== '';
    if (link) {
      engine.change(() => {
        link.setAttribute('href', href);
        if (!isSameText) link.textContent = text || href;
      });
    } else if (isSameText) engine.run('createlink', href);
    else engine.insertHTML(`<a href="${escape(href)}">${escape(text || href)}</a>`);
  };
  const unlink = () => {
    close();
    // The link's child nodes take its place, so its text and formatting stay.
    engine.change(() => link?.replaceWith(...link.childNodes));
  };
  return (
    <StyledForm
      onSubmit={(event) => {
        event.preventDefault();
        // The editor may be inside another form.
        event.stopPropagation();
        save();
      }}
    >
      <label>
        URL
        <input
          // biome-ignore lint/a11y/noAutofocus: the member has just opened this field
          autoFocus
          value={url}
          onChange={(event) => setUrl(event.target.value)}
          placeholder="https://"
          required
        />
      </label>
      <label>
        Text
        <input value={text} onChange={(event) => setText(event.target.value)} />
      </label>
      <StyledActions>
        {link && (
          <StyledSecondary type="button" onClick={unlink}>
            Unlink
          </StyledSecondary>
        )}
        <StyledSubmit type="submit">{link ? 'Update' : 'Insert'}</StyledSubmit>
      </StyledActions>
    </StyledForm>
  );
}

/** Completes what members type: "example.com" is a web page, "a@example.com" an email address. */
function withScheme(url: string) {
  // Addresses with a scheme, paths and anchors stay as they are, such as "tel:123", "/help" and
  // "#top".
  if (/^([a-z][\w+.-]*:|[/#])/i.test(url)) return url;
  return url.includes('@') ? `mailto:${url}` : `https://${url}`;
}
