/*
 * Renders list rows in their various states: posts, a room, a saved search, a member, and the
 * placeholders for loading, empty and failed lists. The post rows come from one complete base
 * post, over which a small set of changed fields is laid for each specimen. Times are counted back
 * from the moment the module loads. The rows for posts, room and member are passed
 * clickable={false}.
 */
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { PEOPLE } from 'app/_views/KitView/people';
import { Specimen } from 'app/_views/KitView/Specimen';
import { PostPlaceholder } from 'app/_views/ListViews/ListItems/Placeholder';
import { PostItem } from 'app/_views/ListViews/ListItems/Post';
import type { ListedPost } from 'app/_views/ListViews/ListItems/Post/PostItem';
import { RoomItem } from 'app/_views/ListViews/ListItems/Room';
import { SavedSearchItem } from 'app/_views/ListViews/ListItems/Search/SavedSearchItem';
import { UserItem } from 'app/_views/ListViews/ListItems/User';
import { EmptyPostList } from 'app/_views/ListViews/ListTypes/EmptyPostList';
import { PostListType } from 'app/graphql/hooks/posts/query/usePostList';
import styled from 'app/theme/styled';

/**
 * Whole seconds since the Unix epoch, whereas Date.now() counts milliseconds. It is taken once at
 * module load, so rendering again doesn't shift the sample times.
 */
const now = Math.floor(Date.now() / 1000);

/**
 * Holds all fields a row needs, so a variant names just what differs. The title contains the HTML
 * entity &amp; in place of a bare ampersand, and the last comment is 300 seconds, or five minutes,
 * old. PEOPLE must have at least five entries, since reading displayName from a missing PEOPLE[4]
 * would throw while the module loads.
 */
const POST: ListedPost = {
  __typename: 'Post',
  id: 1,
  content: { __typename: 'PostContent', id: 1, title: 'Fish &amp; chips on Friday', coverUrl: null },
  room: { __typename: 'Room', id: 1, name: 'All Hands', iconUrl: null },
  folder: { __typename: 'Folder', id: 1, name: 'News' },
  user: { __typename: 'User', id: 1, avatarSrc: null, displayName: PEOPLE[4].displayName },
  deleted: false,
  read: false,
  bookmarked: false,
  featured: false,
  archived: false,
  totalComments: 0,
  lastCommentTimestamp: now - 300,
  type: 'discussion',
  typeSpecificProps: {},
  isPrivate: false,
  draft: false,
  createdTimestamp: now,
  editedTimestamp: 0,
};

/**
 * Maps a specimen's name to the fields that differ from POST; the empty object shows POST as it
 * is. The merge is shallow, so a typeSpecificProps given here replaces the base one whole. The old
 * comment lies 45 * 24 * 3600 = 3,888,000 seconds, or 45 days, back.
 */
const POSTS: Record<string, Partial<ListedPost>> = {
  'Unread post': {},
  'Read, with many comments': { read: true, totalComments: 1234, lastCommentTimestamp: now - 45 * 24 * 3600 },
  'Bookmarked and featured': { bookmarked: true, featured: true },
  'Private and archived': { isPrivate: true, archived: true, read: true },
  'Unfinished task': { type: 'task', typeSpecificProps: { status: 'Not started', dueDate: now } },
  Listing: {
    type: 'pocket_listing',
    typeSpecificProps: { status: 'Pocket Listing', bedrooms: 4, baths: [{ value: 2 }], price: 1_999_999 },
  },
};

/**
 * The order of the props on PostItem matters: the variant overrides POST, and the id after both
 * overrides the shared id 1. The six posts thus get the ids 0 to 5, one apiece.
 */
export default function ListRows() {
  return (
    <>
      {Object.entries(POSTS).map(([name, post], index) => (
        <Specimen key={name} name={name}>
          <StyledPane>
            <PostItem {...POST} {...post} id={index} clickable={false} />
          </StyledPane>
        </Specimen>
      ))}
      <Specimen name="Room">
        <StyledPane>
          <RoomItem id={1} name="Photo Wall" clickable={false} />
        </StyledPane>
      </Specimen>
      <Specimen name="Saved search">
        <StyledPane>
          <SavedSearchItem
            name="Life jackets"
            typeSpecificProps={{ selectedForm: 'Task', keyword: 'life%20jackets', colour: 'Red||Blue' }}
          />
        </StyledPane>
      </Specimen>
      <Specimen name="Member">
        <StyledPane>
          <UserItem
            {...PEOPLE[4]}
            email="maria.del.carmen.fernandez.de.la.cruz@harbourpine.example"
            isRoomAdmin
            clickable={false}
          />
        </StyledPane>
      </Specimen>
      <Specimen name="Loading, nothing, failed">
        <StyledPane>
          <PostPlaceholder />
          <EmptyPostList type={PostListType.bookmarks} />
          <FailedLoad error={{ message: 'The server is being mended' }} onRetry={() => Promise.resolve()} />
        </StyledPane>
      </Specimen>
    </>
  );
}

/**
 * Stands in for the width of a list column, so that long titles and addresses meet a limit of
 * 22rem less the padding.
 */
const StyledPane = styled.div`
  width: 22rem;
  padding: 0.75rem;
  background: ${({ theme }) => theme.color.neutral[50]};
`;
