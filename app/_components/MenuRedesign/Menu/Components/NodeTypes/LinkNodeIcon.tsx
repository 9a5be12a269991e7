import { faComments } from '@fortawesome/free-regular-svg-icons/faComments';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useNamedIcon } from 'app/_components/Icon/useNamedIcon';
import { useImageCrop } from 'app/_helpers/hooks/useImageCrop';
import styled from 'app/theme/styled';

interface LinkNodeIconProps {
  id?: number | string;
  iconName?: string | null;
  iconUrl?: string | null;
  formType?: string;
  isExpanded?: boolean;
  showOnlineStatus?: boolean;
}

/** The sign of a room or of a link in the menu: its named icon, or else its picture. */
export function LinkNodeIcon({ iconName, iconUrl, isExpanded = false }: LinkNodeIconProps) {
  const icon = useNamedIcon(iconName);
  const picture = useImageCrop({ src: iconUrl, size: 30 });
  const size = isExpanded ? 22 : 25;
  return (
    <StyledSign style={{ width: size, height: size }}>
      {picture && !icon ? (
        <StyledPicture src={picture} alt="" width={size} height={size} />
      ) : (
        icon !== undefined && <Glyph icon={icon ?? faComments} />
      )}
    </StyledSign>
  );
}

const StyledSign = styled.span`
  display: flex;
  align-items: center;
  justify-content: center;
  flex: none;
  font-size: 1.25rem;
`;

const StyledPicture = styled.img`
  border-radius: 50%;
  object-fit: cover;
`;
