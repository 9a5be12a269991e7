import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { usePlugins } from 'app/graphql/hooks/plugins';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import { AppLink, type AppLinkRecord } from './AppLink';

/** Shortcuts to places of the app, above the home feed. */
export function HomeFeedApps() {
  const { data } = usePlugins({ type: PluginType.HomeFeedApps });
  if (data.length === 0) return null;
  return (
    <ErrorBoundary>
      {data.map(({ id, typeSpecificProps }) => (
        <section key={id}>
          <T4>
            <Translate id="my_apps" />
          </T4>
          <StyledApps>
            {((typeSpecificProps ?? []) as AppLinkRecord[]).map((link) => (
              <AppLink key={link.id} link={link} />
            ))}
          </StyledApps>
        </section>
      ))}
      <T4>
        <Translate id="feed" />
      </T4>
    </ErrorBoundary>
  );
}

const StyledApps = styled.div`
  display: grid;
  grid-template-columns: repeat(auto-fit, minmax(5.25rem, 1fr));
  justify-items: center;
`;
