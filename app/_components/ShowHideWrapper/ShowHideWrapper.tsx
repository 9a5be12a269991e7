import { useShowHideSetting } from 'app/graphql/hooks/settings/query/useShowHideSetting';
import { ModeType, useEditThemeContext } from 'app/navigation/EditThemeContext';
import type { ReactNode } from 'react';
import { ShowHideWrapperEditMode } from './ShowHideWrapperEditMode';
import { ShowHideWrapperViewMode } from './ShowHideWrapperViewMode';

interface ShowHideWrapperProps {
  /** The name of the element in the settings. */
  id: string;
  /** Whether the outline in edit mode is inside or outside the element's box. */
  variant?: 'inner' | 'outer';
  /** Called after the custom style has been applied. */
  onReady?: () => void;
  children: ReactNode;
}

/** Wraps an element that administrators can hide from some members or restyle. */
export function ShowHideWrapper({ id, variant, onReady, children }: ShowHideWrapperProps) {
  const isEdited = useEditThemeContext()?.mode === ModeType.edit;
  const { loading, error, data: setting } = useShowHideSetting({ name: id });
  // Hidden while loading, so that an element doesn't flash. After an error, everybody sees it.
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
