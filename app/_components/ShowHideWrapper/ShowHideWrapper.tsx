import { useShowHideSetting } from 'app/graphql/hooks/settings/query/useShowHideSetting';
import { ModeType, useEditThemeContext } from 'app/navigation/EditThemeContext';
import type { ReactNode } from 'react';
import { ShowHideWrapperEditMode } from './ShowHideWrapperEditMode';
import { ShowHideWrapperViewMode } from './ShowHideWrapperViewMode';

interface ShowHideWrapperProps {
  /** The name under which administrators hide or restyle the element. */
  id: string;
  /** Whether the marks of the edit mode stand inside the element's box or around it. */
  variant?: 'inner' | 'outer';
  /** Called once the element has its own style. */
  onReady?: () => void;
  children: ReactNode;
}

/** Stands around every element that administrators may hide from some members or restyle. */
export function ShowHideWrapper({ id, variant, onReady, children }: ShowHideWrapperProps) {
  const isEdited = useEditThemeContext()?.mode === ModeType.edit;
  const { loading, error, data: setting } = useShowHideSetting({ name: id });
  // An element that some may not see must not flash up first; without an answer everybody sees everything.
  if (loading) return null;
  if (error) return children;
  if (isEdited)
    return (
      <ShowHideWrapperEditMode id={id} variant={variant} setting={setting}>
        {children}
      </ShowHideWrapperEditMode>
    );
  return (
    <ShowHideWrapperViewMode setting={setting} onReady={onReady}>
      {children}
    </ShowHideWrapperViewMode>
  );
}
