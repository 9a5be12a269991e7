/*
 * Shows the print button when the slot has a plug-in and one of the plug-ins is set to the form of
 * the surrounding post.
 */
import { preloadable } from 'app/_helpers/preloadable';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { PluginSlot } from 'app/plugins/PluginSlot';
import type { RefObject } from 'react';
import { useIsPostPrinterPluginActive } from './useIsPostPrinterPluginActive';

const Content = preloadable(() => import('./PostPrinterContent'));

interface PostPrinterProps {
  printableContentRef: RefObject<HTMLElement | null>;
}

export const PostPrinter = (props: PostPrinterProps) => (
  <PluginSlot type={PluginType.PostPrinter}>{() => <Printer {...props} />}</PluginSlot>
);

/**
 * A component of its own, so that the hook runs inside the slot's error boundary and only when the
 * slot is filled.
 */
function Printer(props: PostPrinterProps) {
  const { isPostPrinterPluginActive } = useIsPostPrinterPluginActive();
  return isPostPrinterPluginActive && <Content {...props} />;
}
