/*
 * Picks the one part of the room wizard that belongs to the page number and passes it its own
 * bundle of props. The parts for other pages aren't mounted, so local state inside a part is lost
 * when the page changes.
 */
import { FoldersComponent, type FoldersPartProps } from './FoldersPart';
import { InfoPart, type InfoPartProps } from './InfoPart';
import { MembersPart, type MembersPartProps } from './MembersPart';
import { OptionsPart, type OptionsPartProps } from './OptionsPart';

interface EditorPageControllerProps {
  page: number;
  infoPartProps: InfoPartProps;
  foldersPartProps: FoldersPartProps;
  optionsPartProps: OptionsPartProps;
  membersPartProps: MembersPartProps;
}

/** The current step of the wizard. */
export function EditorPageController({
  page,
  infoPartProps,
  foldersPartProps,
  optionsPartProps,
  membersPartProps,
}: EditorPageControllerProps) {
  // Pages 2 to 4 are matched exactly, and any other number, such as 1 or 0, shows the info part.
  if (page === 4) return <MembersPart {...membersPartProps} />;
  if (page === 3) return <OptionsPart {...optionsPartProps} />;
  if (page === 2) return <FoldersComponent {...foldersPartProps} />;
  return <InfoPart {...infoPartProps} />;
}
