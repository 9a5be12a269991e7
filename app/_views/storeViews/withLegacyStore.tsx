import { fetchInitialAppSettings } from 'app/_actions/appSettingsActions';
import { hideModal } from 'app/_actions/modalActions';
import { Loader } from 'app/_components/elements/Loader';
import ModalConductor from 'app/_components/Modals/ModalConductor';
import { onSessionChange } from 'app/_helpers/auth/sessionChange';
import { useBannerHost } from 'app/_helpers/errorMsg';
import { prepareOlderPage } from 'app/_helpers/prepareOlderPage';
import { zelto } from 'app/_helpers/zelto';
import type { LegacyAction } from 'app/_reducers/actions';
import { type LegacyDispatch, type LegacyState, rootReducer } from 'app/_reducers/reducers';
import { addOlderDialogs } from 'app/navigation/OlderDialogs';
import { type ComponentType, createElement, useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';

/** What the older screens share; it lives until the page closes, and starts anew for another member. */
export const store = createStore(rootReducer, applyMiddleware<LegacyDispatch, LegacyState>(thunk));
prepareOlderPage(store.dispatch);
zelto().store = store;
window.zelto = zelto();
onSessionChange(() => store.dispatch({ type: 'SESSION__CHANGED' } satisfies LegacyAction));
addOlderDialogs(
  <Provider store={store}>
    <ModalConductor />
  </Provider>,
);

export type LegacyStore = typeof store;

const hasSettings = () => Object.keys(store.getState().appSettings.app_settings).length > 0;

/** Opens an older screen inside its store, once the store knows the app and the member. */
export function withLegacyStore<Props extends object>(Screen: ComponentType<Props & { store: LegacyStore }>) {
  return function StoreView(props: Props) {
    const [isReady, setReady] = useState(hasSettings);
    useBannerHost();
    // A question goes with the screen that has asked it.
    useEffect(() => () => store.dispatch(hideModal()), []);
    useEffect(() => {
      if (hasSettings()) return;
      // A screen without settings is better than none. Only a page that starts anew goes on loading.
      const show = () => setReady(!store.getState().appSettings.loading);
      void store.dispatch(fetchInitialAppSettings()).then(show);
    }, []);
    return (
      <Provider store={store}>
        <Loader loading={!isReady}>{createElement(Screen, { ...props, store })}</Loader>
      </Provider>
    );
  };
}
