/*
 * Puts the emoji-mart picker, an element built outside React, into a div and hands the character
 * of each picked emoji to onPick. The theme's colors reach it as CSS variables that it inherits
 * from the div.
 */
import data from '@emoji-mart/data';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { interpretColor } from 'app/_helpers/interpretColor';
import { useTheme } from 'app/theme';
import { Picker } from 'emoji-mart';
import { useEffect, useRef } from 'react';

interface EmojiDropdownProps {
  onPick: (emoji: string) => void;
}

/** The picker of all emoji, in the app's colors. */
export default function EmojiDropdown({ onPick }: EmojiDropdownProps) {
  const container = useRef<HTMLDivElement>(null);
  const latestPick = useLatest(onPick);
  const { neutral, white, menuAccent } = useTheme().color;

  useEffect(() => {
    const picker = new Picker({
      data,
      theme: 'dark',
      emojiSize: 16,
      set: 'native',
      previewPosition: 'none',
      autoFocus: true,
      // Looks up the handler at the time of the pick, so a new onPick doesn't need a new picker.
      onEmojiSelect: ({ native }: { native: string }) => latestPick.current(native),
    }) as unknown as HTMLElement;
    // Replaces instead of appending, so a repeated effect doesn't leave two pickers.
    container.current?.replaceChildren(picker);
  }, [latestPick]);

  const colors = {
    '--rgb-background': toTriple(neutral[600]),
    '--rgb-input': toTriple(neutral[500]),
    '--rgb-color': toTriple(white),
    '--rgb-accent': toTriple(menuAccent),
  };
  return <div ref={container} style={colors as React.CSSProperties} />;
}

/**
 * The variables take bare channels without rgb() around them: { r: 255, g: 0, b: 10 } becomes
 * "255, 0, 10". The order of the properties matters.
 */
function toTriple(color: string) {
  return Object.values(interpretColor(color).rgb).join(', ');
}
