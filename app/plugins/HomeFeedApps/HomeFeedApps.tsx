/*
 * Lists the shortcuts of each plug-in record under a heading of their own, then adds one heading
 * for the feed that follows. That last heading is part of the slot's content, so it comes once
 * after all sections, however many there are.
 */
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { PluginSlot } from 'app/plugins/PluginSlot';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import { AppLink, type AppLinkRecord } from './AppLink';

/** Shortcuts above the home feed. */
export function HomeFeedApps() {
  return (
    <PluginSlot type={PluginType.HomeFeedApps}>
      {(plugins) => (
        <>
          {plugins.map(({ id, typeSpecificProps }) => (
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
        </>
      )}
    </PluginSlot>
  );
}

/**
 * Columns share the row but stay at least 5.25rem wide. In a column of 6rem, a tile shrinks from
 * 7rem to 6rem through its `max-width`.
 */
const StyledApps = styled.div`
  display: grid;
  grid-template-columns: repeat(auto-fit, minmax(5.25rem, 1fr));
  justify-items: center;
`;
