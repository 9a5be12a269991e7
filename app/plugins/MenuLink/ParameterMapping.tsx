import { faArrowRight } from '@fortawesome/free-solid-svg-icons/faArrowRight';
import { faPlus } from '@fortawesome/free-solid-svg-icons/faPlus';
import { faTrash } from '@fortawesome/free-solid-svg-icons/faTrash';
import { Button, Container, Input, Select } from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import { onFirstClick } from 'app/_helpers/onFirstClick';
import { usePluginSettings } from 'app/plugins/PluginSettings/PluginSettingsContext';
import type { PluginParameter } from 'app/plugins/pluginLinkUtils';
import styled from 'app/theme/styled';
import type { MenuLinkOptions } from './MenuLinkOptions';
import { StyledFields } from './StyledFields';

const PROPERTIES = [
  { value: '', label: 'Select user property' },
  { value: 'email', label: 'email' },
  { value: 'id', label: 'id' },
];

/** The query parameters that the page receives, each with a field of the member's record. */
export function ParameterMapping() {
  const { options, setOption } = usePluginSettings();
  const { params = [] } = options as MenuLinkOptions;
  const setParams = (value: PluginParameter[]) => setOption({ name: 'params', value });
  const change = (position: number, changed: Partial<PluginParameter>) =>
    setParams(params.map((entry, index) => (index === position ? { ...entry, ...changed } : entry)));
  return (
    <Container label="Parameters mapping (optional)">
      <StyledFields>
        {params.map(({ name, value }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the rows have no ids
          <StyledParameter key={index}>
            <Input
              label="Param name"
              value={name}
              onChange={({ target }) => change(index, { name: target.value })}
            />
            <Icon icon={faArrowRight} />
            <Select
              label="User property"
              options={PROPERTIES}
              value={value}
              onChange={({ target }) => change(index, { value: String(target.value) })}
            />
            <Icon
              icon={faTrash}
              label="Remove param"
              onClick={onFirstClick(() => setParams(params.filter((_entry, position) => position !== index)))}
            />
          </StyledParameter>
        ))}
        <Button
          tertiary
          withBorder
          width="auto"
          text="Add param"
          rightIcon={faPlus}
          onClick={() => setParams([...params, { name: '', value: '' }])}
        />
      </StyledFields>
    </Container>
  );
}

const StyledParameter = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr) auto minmax(0, 1fr) auto;
  align-items: end;
`;
