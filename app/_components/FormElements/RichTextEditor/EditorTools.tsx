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
  /** The tenant's toolbars, as the server sends them. */
  settings: unknown;
  menu: ComponentProps<typeof TriggerMenu> | null;
}

/** Everything beyond plain typing: formatting, undo, the toolbar, suggestions and images. */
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
  // Runs before the buttons first paint. React repeats it when it shows a hidden page again.
  useLayoutEffect(() => {
    created.current ??= createEngine(text, (images) => latest.current.onImageInsert(images));
    latest.current.onReady(created.current);
  }, [text, latest]);
  useEffect(
    () => () => {
      // Deferred, so that the next page paints first.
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
