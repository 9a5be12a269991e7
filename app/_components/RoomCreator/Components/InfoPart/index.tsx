/*
 * Lays out the wizard step for a room's images and basic details as one section. The image picker
 * comes first, with an info button that opens a modal, and the remaining fields follow. No state
 * is held here: the room arrives through props, and edits leave through onChange and uploadImage.
 */
import { faCircleInfo } from '@fortawesome/free-solid-svg-icons/faCircleInfo';
import { Label } from 'app/_components/FormElements/NewLabel';
import { Caption, InfoIcon, Part, PartTitle } from 'app/_components/RoomCreator/Utils/StyledComponents';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { AvatarAndBanner, type AvatarAndBannerProps } from './AvatarAndBanner';
import { InfoComponent, type InfoComponentProps } from './InfoComponent';

export interface InfoPartProps extends InfoComponentProps {
  /**
   * Both child components receive this same object, so it has to satisfy the room type of each.
   */
  room: InfoComponentProps['room'] & AvatarAndBannerProps['room'];
  uploadImage: AvatarAndBannerProps['uploadImage'];
  openIconBannerModal: () => void;
}

/** The first step: the room's name, images and visibility. */
export function InfoPart({ room, onChange, uploadImage, openIconBannerModal }: InfoPartProps) {
  const { translate } = useTranslation();
  return (
    <Part>
      <PartTitle>Details</PartTitle>
      <div>
        <Caption>
          <Label>{translate('room_icon')}</Label>
          <InfoIcon icon={faCircleInfo} label={translate('room_icon')} onClick={openIconBannerModal} />
        </Caption>
        <AvatarAndBanner room={room} uploadImage={uploadImage} />
      </div>
      <InfoComponent room={room} onChange={onChange} />
    </Part>
  );
}
