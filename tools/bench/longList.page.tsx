/*
 * Shows a single AutoComplete with 10,000 generated members as the whole page, with settings
 * passed in directly, so that its opening can be timed apart from the rest of the app.
 */
import { AutoComplete } from 'app/_components/AutoComplete/AutoComplete';
import { getSearchUserEntity } from 'app/graphql/hooks/search/utils';
import { toLoadedSettings } from 'app/graphql/hooks/settings/loadedSettings';
import { PassedSettingsProvider } from 'app/graphql/hooks/settings/SettingsProvider';
import { withThemeProvider } from 'app/theme/withThemeProvider';
import { createRoot } from 'react-dom/client';

/**
 * The ids 0 to 9999 keep all names distinct.
 */
const members = Array.from({ length: 10_000 }, (_, id) =>
  getSearchUserEntity({ id, displayName: `Member ${id}` }),
);

const Page = withThemeProvider(() => <AutoComplete options={members} />);

createRoot(document.body).render(
  <PassedSettingsProvider settings={toLoadedSettings({})}>
    <Page />
  </PassedSettingsProvider>,
);
