/*
 * Draws the collection's items as cards in a Masonry layout, or a message if there are none.
 */
import { Link, Room } from 'app/_components/Collection';
import { Masonry } from 'app/_components/LegacyLayout';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import styled from 'app/theme/styled';
import { useCollectionContext } from './CollectionContextProvider';
import { CollectionLinkType } from './types';

/**
 * The card for each link type that cardOf assigns. A new type needs an entry here, or there would
 * be no component to render.
 */
const itemTypeMap = { [CollectionLinkType.room]: Room, [CollectionLinkType.link]: Link };

/** The cards in columns. Each is added to the shortest column. */
export function ItemRenderer() {
  const { items } = useCollectionContext();
  if (items.length === 0) return <NoItemsInList />;
  return (
    <StyledGrid>
      <Masonry>
        {items.map((item) => {
          const Card = itemTypeMap[item.linkType];
          return <Card key={item.id} {...item} />;
        })}
      </Masonry>
    </StyledGrid>
  );
}

const StyledGrid = styled.div`
  margin: 1rem 0;
`;
