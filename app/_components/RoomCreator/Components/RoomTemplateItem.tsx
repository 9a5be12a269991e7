import { Tile } from 'app/_components/elements/Tile';
import type { PremadeRoomType } from 'app/types/appSettings';
import { getTemplateIcon } from '../Utils/RoomCreatorHelper';

interface RoomTemplateItemProps {
  template: PremadeRoomType;
  onClick: () => void;
}

export const RoomTemplateItem = ({ template: { name, description }, onClick }: RoomTemplateItemProps) => (
  <Tile title={name} icon={getTemplateIcon(name)} description={description} onClick={onClick} />
);
