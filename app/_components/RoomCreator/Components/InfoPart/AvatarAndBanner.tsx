/*
 * Shows the room's banner as a background with the avatar uploader on top, and passes the upload
 * callback through for both images.
 */
import type { RoomCreatorState } from 'app/_components/RoomCreator/Utils/roomRecord';
import { BannerContainer } from 'app/_components/RoomCreator/Utils/StyledComponents';
import { AvatarUploader, type AvatarUploaderProps } from './AvatarUploader';

export interface AvatarAndBannerProps {
  room: Pick<RoomCreatorState, 'loop_bg' | 'loop_icon'>;
  uploadImage: AvatarUploaderProps['uploadImage'];
}

/**
 * JSON.stringify puts the address in quotes and escapes quotes inside it, so a bracket or space
 * can't end the CSS url early. Without a banner, no inline style is set.
 */
export const AvatarAndBanner = ({ room, uploadImage }: AvatarAndBannerProps) => (
  <BannerContainer
    style={room.loop_bg ? { backgroundImage: `url(${JSON.stringify(room.loop_bg)})` } : undefined}
  >
    <AvatarUploader avatar={room.loop_icon} uploadImage={uploadImage} />
  </BannerContainer>
);
