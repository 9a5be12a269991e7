import type { ManagedPlugin } from 'app/graphql/hooks/plugins/query/useAllPlugins';
import { createContext, useContext, useMemo, useState } from 'react';

interface OpenForms {
  isOpen: (plugin: ManagedPlugin) => boolean;
  setOpen: (plugin: ManagedPlugin, isOpen: boolean) => void;
}

/** Whose settings are being changed. Neither a search nor another tab may take what was typed. */
export const OpenFormsContext = createContext<OpenForms>({ isOpen: () => false, setOpen: () => undefined });

export const useOpenFormsContext = () => useContext(OpenFormsContext);

/** A plug-in that has become one of another type has another form. */
const formOf = ({ type, id }: ManagedPlugin) => `${type} ${id}`;

export function useOpenForms(): OpenForms {
  const [forms, setForms] = useState<readonly string[]>([]);
  return useMemo(
    () => ({
      isOpen: (plugin) => forms.includes(formOf(plugin)),
      setOpen: (plugin, isOpen) => {
        const form = formOf(plugin);
        setForms((open) => (isOpen ? [...open, form] : open.filter((other) => other !== form)));
      },
    }),
    [forms],
  );
}
