import { afterPaint } from 'app/_helpers/afterPaint';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { type ComponentProps, useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import { TriggerMenu } from './autocomplete/TriggerMenu';
import { createEngine, type Engine } from './engine/createEngine';
import type { EditableText } from './engine/createText';
import { getToolbarButtons, type PluginConfig, readEditorSettings } from './getEditorConfig';
import { ImageMenu } from './images/ImageMenu';
import { Toolbar } from './toolbar/Toolbar';
import { useEditorSize } from './useEditorSize';

interface EditorToolsProps
  extends Omit<ComponentProps<typeof Toolbar>, 'engine' | 'layout'>,
    Required<PluginConfig> {
  text: EditableText;
  engine: Engine | null;
  onReady: (engine: Engine) => void;
  onImageInsert: (images: HTMLImageElement[]) => void;
  hideToolbar: boolean;
  /** The tenant's toolbars, as the server has them. */
  settings: unknown;
  menu: ComponentProps<typeof TriggerMenu> | null;
}

/** All that a text gets beyond the keys of the browser: formats and undo, buttons, suggestions, and what images need. */
export default function EditorTools({
  text,
  engine,
  onReady,
  onImageInsert,
  hideToolbar,
  settings,
  emojiEnabled,
  imageEnabled,
  menu,
  ...toolbar
}: EditorToolsProps) {
  const created = useRef<Engine | null>(null);
  const latest = useLatest({ onReady, onImageInsert });
  // Before the first picture with the buttons. React runs it again after it has hidden the page for a while.
  useLayoutEffect(() => {
    created.current ??= createEngine(text, (images) => latest.current.onImageInsert(images));
    latest.current.onReady(created.current);
  }, [text, latest]);
  useEffect(
    () => () => {
      // The next page shows first.
      if (created.current) afterPaint(created.current.destroy);
    },
    [],
  );

  const size = useEditorSize(text.element);
  const layouts = useMemo(
    () => getToolbarButtons({ emojiEnabled, imageEnabled }, readEditorSettings(settings)),
    [emojiEnabled, imageEnabled, settings],
  );
  if (!engine) return null;
  return (
    <>
      {size && !hideToolbar && <Toolbar {...toolbar} layout={layouts[size]} engine={engine} />}
      {menu && <TriggerMenu {...menu} />}
      <ImageMenu engine={engine} />
    </>
  );
}
