/*
 * Lists the attachments from the analytics context as linked rows with their views, in chunks of
 * ten.
 */
import { Section, ShowMoreList, StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { useAnalyticsContext } from './Context';
import { Attachment } from './shared/rows';

export function PopularAttachments() {
  const { mostViewedAttachments = [] } = useAnalyticsContext().data;
  // Runs after the context hook, and removes the heading together with the list when there is
  // nothing to show.
  if (mostViewedAttachments.length === 0) return null;
  return (
    <Section>
      <StyledLabel id="popular_attachments" />
      <ShowMoreList data={mostViewedAttachments} chunkSize={10}>
        {({ items }) => items.map((attachment) => <Attachment key={attachment.id} {...attachment} />)}
      </ShowMoreList>
    </Section>
  );
}
