/*
 * Lets the member save the current search or drop a saved one. The search value comes from the
 * search context, and a query finds out whether it is already saved; the answer sets the look of
 * the button and what a click does. Subscribing first opens a dialog for the name, whereas
 * unsubscribing runs at once with the id of the saved search.
 */
import { faRss } from '@fortawesome/free-solid-svg-icons/faRss';
import { Button } from 'app/_components/FormElements';
import { ModalType, useModal } from 'app/_components/Modals';
import { useSearchContextState } from 'app/_components/Search/SearchContext';
import { useSubscribeToSearch, useUnsubscribeFromSearch } from 'app/graphql/hooks/search/mutations';
import { useSavedSearch } from 'app/graphql/hooks/search/query/useSavedSearch';
import { Translate, useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { useSnackbar } from 'notistack';
import { useDeferredValue } from 'react';

/** Ignores the error, for which a toast was already shown. */
const ignoreError = () => undefined;

/** Saves the search under a name and subscribes to it, or unsubscribes from it. */
export function SearchSubscribeButton({ withText = false }: { withText?: boolean }) {
  const { searchValue } = useSearchContextState();
  // Deferred, so that the results are requested first.
  const lastSearch = useDeferredValue(searchValue);
  const { data } = useSavedSearch({ searchValue: lastSearch });
  // While the deferred value lags behind, `data` still belongs to the previous search. Ignoring it
  // shows the button as not subscribed for a moment, but keeps a click from unsubscribing from the
  // wrong search.
  const saved = lastSearch === searchValue ? data : undefined;
  const { subscribeToSearch } = useSubscribeToSearch();
  const { unsubscribeFromSearch, loading: isUnsubscribing } = useUnsubscribeFromSearch();
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  const isSubscribed = saved?.subscribed ?? false;

  const askForName = () => {
    const close = openModal(
      ModalType.subscribeSearch,
      { title: <Translate id="subscribe_to_search" />, width: '25rem' },
      {
        // The dialog closes only after the search was saved, so a failure leaves it open for
        // another try. `close` is already set by then, because this runs on confirmation, after
        // `openModal` has returned.
        confirmAction: (name: string) =>
          subscribeToSearch({ searchValue, name }).then(() => {
            close();
            enqueueSnackbar(translate('subscribe_success_name_message', { name }));
          }, ignoreError),
      },
    );
  };
  const unsubscribe = async () => {
    // The first check also narrows `saved`, whose id is needed below; the second ignores clicks
    // while a request is running.
    if (!saved || isUnsubscribing) return;
    // A failure is thrown from here to the click handler, which swallows it, so the success toast
    // is skipped.
    await unsubscribeFromSearch({ id: saved.id });
    enqueueSnackbar(translate('unsubscribe_success_name_message', { name: saved.name ?? '' }));
  };
  const text = isSubscribed ? 'subscribed' : 'subscribe';
  return (
    <Button
      tertiary={!isSubscribed}
      withBorder={!isSubscribed}
      width={withText ? '100%' : 'auto'}
      text={withText ? <Translate id={text} /> : undefined}
      title={withText ? undefined : translate(text)}
      rightIcon={faRss}
      onClick={() => (isSubscribed ? void unsubscribe().catch(ignoreError) : askForName())}
    />
  );
}
