/*
 * Decides whether the signed-in member sees an element, and applies the setting's custom CSS to
 * it.
 */
import type { ShowHideSetting } from 'app/graphql/hooks/settings/showHideSetting';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { type ReactNode, useEffect } from 'react';
import { CustomStyle } from './CustomStyle';
import { isHiddenFrom } from './isHiddenFrom';

interface ViewModeProps {
  setting?: ShowHideSetting;
  /**
   * Also called while the element is hidden, and again when the setting changes.
   */
  onReady?: () => void;
  children: ReactNode;
}

/** Shows the element to members who may see it. */
export function ShowHideWrapperViewMode({ setting, onReady, children }: ViewModeProps) {
  const { data: user } = useUser();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another setting changes the style
  useEffect(() => onReady?.(), [setting, onReady]);
  // Without a user the rules can't be checked, so nothing shows yet. This return must stay below
  // the hooks, which have to run on each render.
  if (!user || isHiddenFrom(user, setting)) return null;
  return (
    <CustomStyle className="show-hide-wrapper" customCSS={setting?.customCSS}>
      {children}
    </CustomStyle>
  );
}
