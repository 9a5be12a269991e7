/*
 * Chooses the component that displays a message's file by looking up the atom's type in a map.
 */
import type { ChatAtom } from 'app/graphql/hooks/chat';
import type { ComponentType } from 'react';
import { AtomFileTemplate } from './AtomFileTemplate';
import { AtomImageTemplate } from './AtomImageTemplate';
import { AtomVideoTemplate } from './AtomVideoTemplate';

/**
 * `Partial` makes TypeScript treat each lookup as possibly undefined, which is why the component
 * checks `Template` before it renders it.
 */
const atomTemplateMap: Partial<Record<string, ComponentType<{ atom: ChatAtom }>>> = {
  image: AtomImageTemplate,
  file: AtomFileTemplate,
  video: AtomVideoTemplate,
};

/** A file of a message. Renders nothing if its type is unknown. */
export function AtomTemplate({ atom }: { atom: ChatAtom }) {
  const Template = atomTemplateMap[atom.type];
  return Template && <Template atom={atom} />;
}
