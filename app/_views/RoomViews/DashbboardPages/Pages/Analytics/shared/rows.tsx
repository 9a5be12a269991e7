/*
 * Turns posts, attachments and visitors into rows of one look. Each exported component maps its
 * own data to a cover, name, count and target, and Row does the layout and navigation.
 */
import { UserAvatar } from 'app/_components/elements/UserAvatar';
import { decodeEntities } from 'app/_helpers/decodeEntities';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { Cover, CoverType } from 'app/_views/ListViews/ListItems/Base';
import { GenericLinkBase } from 'app/_views/ListViews/ListItems/Base/GenericLinkBase';
import type { ViewedContent, Visitor } from 'app/graphql/hooks/dashboards/query/useAnalyticsDashboard';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import type { ReactNode } from 'react';
import { useNavigate } from 'react-router';

/**
 * The name is decoded first because React prints text as it is, so an encoded ampersand would show
 * up as its code. The phrase gets the count as smart_count, to suit its wording to the number.
 */
export const Post = ({ name, views, href }: ViewedContent) => (
  <Row
    cover={<Cover type={CoverType.post} />}
    name={decodeEntities(name)}
    count={<Translate id="views_smart" extraProps={{ smart_count: views }} />}
    href={href}
  />
);

/**
 * Has no cover, so the name begins at the edge of the row.
 */
export const Attachment = ({ name, views, href }: ViewedContent) => (
  <Row name={name} count={<Translate id="views_smart" extraProps={{ smart_count: views }} />} href={href} />
);

/**
 * Shows the bare number of views, without a phrase, and builds the link from the user's id.
 */
export const User = (user: Visitor) => (
  <Row
    cover={<UserAvatar user={user} size={20} />}
    name={user.displayName}
    count={user.views}
    href={pathTo(routes.profile, { userId: user.id })}
  />
);

interface RowProps {
  /**
   * Left out of the row entirely when not given.
   */
  cover?: ReactNode;
  name: string;
  /**
   * A node, so that it can be a plain number or a translated phrase.
   */
  count: ReactNode;
  href: string;
}

/** A name that links to its page, with a count. */
function Row({ cover, name, count, href }: RowProps) {
  const navigate = useNavigate();
  return (
    <GenericLinkBase padded onClick={() => void navigate(href)}>
      <StyledRow>
        {cover}
        <StyledName>{name}</StyledName>
        <StyledCount>{count}</StyledCount>
      </StyledRow>
    </GenericLinkBase>
  );
}

/**
 * Without the zero min-width, the row could not shrink below its content and a long name would
 * push the count out.
 */
const StyledRow = styled.span`
  display: flex;
  flex: 1;
  align-items: center;
  gap: 0.5rem;
  min-width: 0;
  min-height: 2.5rem;
`;

/**
 * Takes the space that is left and cuts a long name with an ellipsis.
 */
const StyledName = styled(T6)`
  flex: 1;
  overflow: hidden;
  text-align: start;
  text-overflow: ellipsis;
  white-space: nowrap;
`;

/**
 * Never shrinks, so the count stays whole beside a long name.
 */
const StyledCount = styled(T6)`
  flex: none;
`;
