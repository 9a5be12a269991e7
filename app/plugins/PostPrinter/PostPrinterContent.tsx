/*
 * Renders the print button for the element behind the ref. The ref is passed on unread, since
 * usePostPrinter looks up the element on click.
 */
import { faPrint } from '@fortawesome/free-solid-svg-icons/faPrint';
import { Button } from 'app/_components/FormElements';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import type { RefObject } from 'react';
import { usePostPrinter } from './usePostPrinter';

export default function PostPrinterContent(props: { printableContentRef: RefObject<HTMLElement | null> }) {
  const { onPrint, loading } = usePostPrinter(props);
  return (
    <Button
      tertiary
      withBorder
      text={<Translate id="print_tour_sheet" />}
      leftIcon={faPrint}
      loading={loading}
      onClick={onPrint}
    />
  );
}
