/*
 * Renders a button that opens a mailto link with the post's title as the subject and its shareUrl
 * as the body.
 */
import { faEnvelope } from '@fortawesome/free-solid-svg-icons/faEnvelope';
import { Button } from 'app/_components/FormElements';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { openExternalLink } from 'app/native/openExternalLink';

/** Starts an email with the post's public URL, for posts of one room or of all. */
export default function PostShareButtonContent({ roomId }: { roomId?: number | null }) {
  const { saved } = usePostContextState();
  const { room, shareable, shareUrl, content } = saved ?? {};
  // Only a number restricts the button to a room; null and undefined stand for all rooms.
  const appliesHere = typeof roomId !== 'number' || roomId === room?.id;
  if (!appliesHere || !shareable || !shareUrl) return null;
  // Encoded, since the & in a title such as 'A & B' would otherwise end the subject.
  const subject = encodeURIComponent(content?.title ?? '');
  return (
    <Button
      padded
      text="Email to client"
      rightIcon={faEnvelope}
      onClick={() => openExternalLink(`mailto:?subject=${subject}&body=${encodeURIComponent(shareUrl)}`)}
    />
  );
}
