import { css, keyframes } from '@emotion/react';
import { faEllipsisVertical } from '@fortawesome/free-solid-svg-icons/faEllipsisVertical';
import { faEye } from '@fortawesome/free-solid-svg-icons/faEye';
import { faFolder } from '@fortawesome/free-solid-svg-icons/faFolder';
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import type { FormDefinition } from 'app/_components/FormBuilder/Utils/formDefinition';
import { Input, Select } from 'app/_components/FormElements';
import { Glyph } from 'app/_components/Icon/Glyph';
import { Icon } from 'app/_components/Icon/Icon';
import { ActionMenu } from 'app/_components/MenuDropdowns/ActionMenu';
import { isStored, type RoomCreatorFolder } from 'app/_components/RoomCreator/Utils/roomRecord';
import { onFirstClick } from 'app/_helpers/onFirstClick';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { useState } from 'react';

interface FolderFormItemProps {
  folder: RoomCreatorFolder;
  forms: FormDefinition[];
  isDeleting: boolean;
  onChange: (info: Partial<RoomCreatorFolder>) => void;
  onRemove: () => void;
  onPreview: () => void;
}

/** A folder with its name and form. The form of a stored folder can't change, since its posts use it. */
export function FolderFormItem({
  folder,
  forms,
  isDeleting,
  onChange,
  onRemove,
  onPreview,
}: FolderFormItemProps) {
  const { translate } = useTranslation();
  const [anchor, setAnchor] = useState<Element | null>(null);
  const { name, form_id, startAnimation = false } = folder;
  return (
    <StyledRow isNew={startAnimation} inert={isDeleting} role="group" aria-label={name || 'Folder'}>
      <StyledEmblem icon={faFolder} />
      <StyledFields>
        <Input
          fullWidth
          label="Folder Name"
          name="folder_name"
          placeholder="Name"
          value={name}
          onChange={({ target }) => onChange({ form_id, name: target.value })}
        />
        <StyledForm>
          <Select
            fullWidth
            label="Form Name"
            options={forms.map((form) => ({ value: form.form_id ?? 0, label: form.name }))}
            value={form_id ?? 0}
            disabled={isStored(folder)}
            onChange={({ target }) => onChange({ form_id: Number(target.value) })}
          />
          <StyledOptions
            className="formMoreOptions"
            icon={faEllipsisVertical}
            label={translate('more_options')}
            onClick={({ currentTarget }) => setAnchor(currentTarget)}
          />
        </StyledForm>
      </StyledFields>
      <StyledRemove icon={faXmark} label="Remove folder" onClick={onFirstClick(onRemove)} />
      <ActionMenu
        anchorEl={anchor}
        open={anchor !== null}
        onClose={() => setAnchor(null)}
        items={[{ id: 'preview_form', label: translate('preview_form'), icon: faEye, onClick: onPreview }]}
      />
    </StyledRow>
  );
}

const fadeIn = keyframes`from { opacity: 0; }`;

const StyledRow = styled('div', { shouldForwardProp: (name) => name !== 'isNew' })<{ isNew: boolean }>`
  position: relative;
  display: flex;
  align-items: center;
  gap: 0.75rem;
  padding: 1rem;
  border-inline-start: 8px solid ${({ theme }) => theme.color.primary};
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  ${({ isNew }) =>
    isNew &&
    css`
      @media (prefers-reduced-motion: no-preference) {
        animation: ${fadeIn} 1s linear;
      }
    `}
  &[inert] {
    opacity: 0.5;
  }
`;

const StyledEmblem = styled(Glyph)`
  flex: none;
  width: 2.5rem;
  font-size: 2rem;
  @media (max-width: 640px) {
    display: none;
  }
`;

const StyledFields = styled.div`
  display: flex;
  flex-direction: column;
  flex: 1;
  gap: 0.75rem;
  min-width: 0;
  padding-inline-end: 1.5rem;
`;

const StyledForm = styled.div`
  display: flex;
  align-items: flex-end;
  gap: 0.25rem;
`;

const StyledOptions = styled(Icon)`
  margin-inline-end: -1.5rem;
  color: ${({ theme }) => theme.color.accentText};
`;

const StyledRemove = styled(Icon)`
  position: absolute;
  inset: 0.25rem 0.25rem auto auto;
  color: light-dark(#c62828, #ff8a80);
`;
