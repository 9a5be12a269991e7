import { Button, Container } from 'app/_components/FormElements';
import type { Merge } from 'app/_helpers/mergeVersions';
import { fadedWhileInert } from 'app/theme/fadedWhileInert';
import { fadeIn } from 'app/theme/fadeIn';
import styled from 'app/theme/styled';
import { type ComponentType, type MouseEvent, useRef, useState } from 'react';
import { ACLSettings } from './ACLSettings';
import type { AccessRule, PluginOptions } from './PluginSettingsContext';
import { PluginSettingsContextProvider } from './PluginSettingsContextProvider';
import { SaveButton } from './SaveButton';

export interface PluginSettingsProps {
  options: PluginOptions | null | undefined;
  pluginId: number;
  onCancel?: (event: MouseEvent) => void;
  /** The type that the plug-in gets when it is saved. Undefined keeps its type. */
  type?: string;
  acl?: AccessRule | null;
}

/**
 * Wraps a type's own settings in what all plug-ins have: who sees them, and the buttons to save or cancel. A form that
 * replaces all options at once needs `mergeOptions`.
 */
export function withUpdatePluginSettingsWrapper(
  Form: ComponentType<PluginSettingsProps>,
  mergeOptions?: Merge<unknown>,
) {
  return function PluginSettings(props: PluginSettingsProps) {
    const { options, pluginId, onCancel, type, acl } = props;
    const [isSaving, setSaving] = useState(false);
    const fields = useRef<HTMLDivElement>(null);
    return (
      <PluginSettingsContextProvider defaultOptions={options} {...{ pluginId, type, acl, mergeOptions }}>
        <StyledForm ref={fields} inert={isSaving}>
          <ACLSettings />
          <Container label="Custom settings">
            <StyledFields>
              <Form {...props} />
            </StyledFields>
          </Container>
          <StyledActions>
            <Button tertiary width="auto" text="Cancel" onClick={onCancel} />
            <SaveButton {...{ fields, onCancel, isSaving, setSaving }} />
          </StyledActions>
        </StyledForm>
      </PluginSettingsContextProvider>
    );
  };
}

const StyledFields = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
`;

const StyledForm = styled(StyledFields)`
  margin: 0.5rem 0;
  animation: ${fadeIn} 350ms;
  ${fadedWhileInert}
`;

const StyledActions = styled.div`
  display: flex;
  justify-content: space-between;
`;
