import { fetchInitialAppSettings } from 'app/_actions/appSettingsActions';
import { hideModal } from 'app/_actions/modalActions';
import { Loader } from 'app/_components/elements/Loader';
import ModalConductor from 'app/_components/Modals/ModalConductor';
import { onSessionChange } from 'app/_helpers/auth/sessionChange';
import { useBannerHost } from 'app/_helpers/errorMsg';
import { prepareLegacyPage } from 'app/_helpers/prepareLegacyPage';
import { zelto } from 'app/_helpers/zelto';
import type { LegacyAction } from 'app/_reducers/actions';
import { type LegacyDispatch, type LegacyState, rootReducer } from 'app/_reducers/reducers';
import { addLegacyDialogs } from 'app/navigation/LegacyDialogs';
import { type ComponentType, createElement, useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';

/** The store of all legacy screens. It lives until the page closes, and is reset when the session changes. */
export const store = createStore(rootReducer, applyMiddleware<LegacyDispatch, LegacyState>(thunk));
prepareLegacyPage(store.dispatch);
zelto().store = store;
window.zelto = zelto();
onSessionChange(() => store.dispatch({ type: 'SESSION__CHANGED' } satisfies LegacyAction));
addLegacyDialogs(
  <Provider store={store}>
    <ModalConductor />
  </Provider>,
);

export type LegacyStore = typeof store;

const hasSettings = () => Object.keys(store.getState().appSettings.app_settings).length > 0;

/** Renders a legacy screen inside the store, once the store has loaded its settings. */
export function withLegacyStore<Props extends object>(Screen: ComponentType<Props & { store: LegacyStore }>) {
  return function StoreView(props: Props) {
    const [isReady, setReady] = useState(hasSettings);
    useBannerHost();
    // Closes a dialog together with the screen that has opened it.
    useEffect(() => () => store.dispatch(hideModal()), []);
    useEffect(() => {
      if (hasSettings()) return;
      // After an error, the screen renders without settings. The loader only stays if the page is about to reload.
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
