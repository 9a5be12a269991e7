import type { ManagedPlugin } from 'app/graphql/hooks/plugins/query/useAllPlugins';
import { createContext, useContext, useMemo, useState } from 'react';

interface OpenForms {
  isOpen: (plugin: ManagedPlugin) => boolean;
  setOpen: (plugin: ManagedPlugin, isOpen: boolean) => void;
}

/**
 * The plug-ins whose settings are being edited. Their forms stay mounted during searches and on other tabs, so that
 * no input is lost.
 */
export const OpenFormsContext = createContext<OpenForms>({ isOpen: () => false, setOpen: () => undefined });

export const useOpenFormsContext = () => useContext(OpenFormsContext);

/** Includes the type, since a plug-in gets another form when its type changes. */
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
