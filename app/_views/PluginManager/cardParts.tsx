/*
 * Supplies the settings form, the edit button and the styled layout from which a plug-in card is
 * built. The form component is picked by plug-in type and receives the remaining props unchanged.
 */
import { faPencil } from '@fortawesome/free-solid-svg-icons/faPencil';
import { Loader } from 'app/_components/elements';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { Icon } from 'app/_components/Icon';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { DefaultPluginSettings, pluginTypeToPluginSettingsMaps } from 'app/plugins/PluginSettings';
import type { PluginSettingsProps } from 'app/plugins/PluginSettings/withUpdatePluginSettingsWrapper';
import styled from 'app/theme/styled';
import { Suspense } from 'react';

/** The settings form of a plug-in type, loaded on demand. */
export function SettingsForm({ formType, ...props }: PluginSettingsProps & { formType: string }) {
  // A type without an entry in the map gets the default form. `formType` is taken out of the props
  // above, so it isn't passed on to the form.
  const Form = pluginTypeToPluginSettingsMaps[formType] ?? DefaultPluginSettings;
  // The error boundary is outside `Suspense`, so it covers a failure to load the form's code as
  // well as an error while the form renders.
  return (
    <ErrorBoundary>
      <Suspense fallback={<Loader isRelative size={32} />}>
        <Form {...props} />
      </Suspense>
    </ErrorBoundary>
  );
}

export function EditPencil({ onClick }: { onClick: () => void }) {
  return <Icon icon={faPencil} label={useTranslate({ id: 'edit' })} onClick={onClick} />;
}

/**
 * `overflow-wrap: anywhere` lets long ids or descriptions without spaces break instead of
 * overflowing the card.
 */
export const StyledCard = styled.article`
  padding: 0.5rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  overflow-wrap: anywhere;
`;

export const StyledHeader = styled.header`
  display: flex;
  align-items: center;
  gap: 0.5rem;
`;

/** Takes up the space that the header's controls leave. */
export const StyledTitle = styled.div`
  flex: 1;
  min-width: 0;
`;
