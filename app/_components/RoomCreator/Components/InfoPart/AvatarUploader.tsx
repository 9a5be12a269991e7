/*
 * Shows the room's icon with a camera button that opens a menu for choosing an icon or a banner.
 * Each menu item clicks a hidden file input, and the input's change handler passes the chosen file
 * to uploadImage with the name of the room field it is meant for. The component stores no image
 * itself, so a new icon appears once the parent passes a new avatar.
 */
import { faCamera } from '@fortawesome/free-solid-svg-icons/faCamera';
import { faImage } from '@fortawesome/free-solid-svg-icons/faImage';
import { faUser } from '@fortawesome/free-solid-svg-icons/faUser';
import { Glyph } from 'app/_components/Icon/Glyph';
import { ActionMenu } from 'app/_components/MenuDropdowns/ActionMenu';
import { Avatar, Upload } from 'app/_components/RoomCreator/Utils/StyledComponents';
import { publishedAppSettings } from 'app/_helpers/zelto';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { useRef, useState } from 'react';

export interface AvatarUploaderProps {
  avatar: string;
  /**
   * The type is also the name of the field in the room's state.
   */
  uploadImage: (type: 'loop_bg' | 'loop_icon', file: File) => void;
}

/** The room's icon, with a menu to select it and the banner. */
export function AvatarUploader({ avatar, uploadImage }: AvatarUploaderProps) {
  const { translate } = useTranslation();
  // Serves as both the menu's position and its open state: null means closed.
  const [anchor, setAnchor] = useState<HTMLElement | null>(null);
  // The inputs are rendered beside the menu and not inside it, so these refs stay set whether the
  // menu is open or closed.
  const iconInput = useRef<HTMLInputElement>(null);
  const bannerInput = useRef<HTMLInputElement>(null);

  // Builds the attributes shared by both inputs, with the field name fixed in the change handler.
  // The accept value only filters the file dialog and doesn't check the file.
  const chooser = (type: 'loop_bg' | 'loop_icon') => ({
    type: 'file',
    accept: 'image/*',
    hidden: true,
    onChange: ({ target }: { target: HTMLInputElement }) => {
      // The list is empty when nothing was selected, and then no upload starts.
      const file = target.files?.[0];
      if (file) uploadImage(type, file);
      // So that the same file can be selected again.
      target.value = '';
    },
  });
  // An avatar that is an empty string also falls back to the app's icon, which the ?? operator
  // wouldn't do.
  return (
    <StyledPlace>
      <Avatar src={avatar || publishedAppSettings().app_icon_url} alt="" />
      <Upload
        type="button"
        aria-label={translate('room_icon')}
        title={translate('room_icon')}
        aria-haspopup="menu"
        onClick={({ currentTarget }) => setAnchor(currentTarget)}
      >
        <Glyph icon={faCamera} />
      </Upload>
      <input {...chooser('loop_icon')} ref={iconInput} name="roomAvatar" />
      <input {...chooser('loop_bg')} ref={bannerInput} name="roomBanner" />
      <ActionMenu
        anchorEl={anchor}
        open={anchor !== null}
        onClose={() => setAnchor(null)}
        items={[
          {
            id: 'upload_icon',
            label: translate('upload_icon'),
            icon: faUser,
            // Browsers open the file dialog only in response to a user action, so this has to run
            // directly in the menu click.
            onClick: () => iconInput.current?.click(),
          },
          {
            id: 'upload_banner',
            label: translate('upload_banner'),
            icon: faImage,
            onClick: () => bannerInput.current?.click(),
          },
        ]}
      />
    </StyledPlace>
  );
}

const StyledPlace = styled.div`
  position: relative;
`;
