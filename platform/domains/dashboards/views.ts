import bowser from 'bowser';
import { type Context, now } from '../../context';

/** Records that the signed-in member opened the post. */
export function countView({ database, viewer, userAgent }: Context, postId: number) {
  const browser = userAgent && bowser.getParser(userAgent).getBrowserName();
  database.run('INSERT INTO post_views VALUES (?, ?, ?, ?)', postId, viewer.id, browser || 'Other', now());
}
