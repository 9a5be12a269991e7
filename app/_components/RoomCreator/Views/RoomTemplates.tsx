/*
 * Lists the templates from the store and starts a room from the one that is clicked. It keeps no
 * state of its own: the click dispatches createRoomFromTemplate, and RoomCreator picks the next
 * view from the store.
 */
import { createRoomFromTemplate } from 'app/_actions/roomCreatorActions';
import { Masonry } from 'app/_components/LegacyLayout';
import { RoomTemplateItem } from 'app/_components/RoomCreator/Components/RoomTemplateItem';
import type { LegacyDispatch, LegacyState } from 'app/_reducers/reducers';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { useDispatch, useSelector } from 'react-redux';

/** The templates for a new room. */
export function RoomTemplates() {
  const dispatch = useDispatch<LegacyDispatch>();
  const templates = useSelector((state: LegacyState) => state.roomCreator.templates);
  // An empty list counts as a failure, not as loading, because RoomCreator shows this view only
  // after loading has ended.
  if (templates.length === 0) return <StyledScreen>Oh no! Something went wrong... </StyledScreen>;
  return (
    <StyledScreen>
      <StyledIntroduction>
        <Translate id="room_creator_type_selection_blurb" />
      </StyledIntroduction>
      <Masonry>
        {templates.map((template, index) => (
          <RoomTemplateItem
            // biome-ignore lint/suspicious/noArrayIndexKey: names aren't unique, and the order doesn't change
            key={index}
            template={template}
            onClick={() => void dispatch(createRoomFromTemplate(template))}
          />
        ))}
      </Masonry>
    </StyledScreen>
  );
}

/**
 * Without min-height: 0, a flex item doesn't shrink below its content, and the list would overflow
 * instead of scrolling here.
 */
const StyledScreen = styled.div`
  flex: 1;
  min-height: 0;
  padding: 1rem 0.5rem 80px;
  overflow-y: auto;
`;

const StyledIntroduction = styled.p`
  margin: 0 0.5rem 0.5rem;
  text-align: center;
`;
