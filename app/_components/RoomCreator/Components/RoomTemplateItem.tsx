/*
 * Renders a room template as a clickable tile. Its icon is looked up by the template's name, with
 * a general message icon for other names.
 */
import { Tile } from 'app/_components/elements/Tile';
import { getTemplateIcon } from 'app/_components/RoomCreator/Utils/RoomCreatorHelper';
import type { PremadeRoomType } from 'app/types/appSettings';

interface RoomTemplateItemProps {
  template: PremadeRoomType;
  onClick: () => void;
}

export const RoomTemplateItem = ({ template: { name, description }, onClick }: RoomTemplateItemProps) => (
  <Tile title={name} icon={getTemplateIcon(name)} description={description} onClick={onClick} />
);
