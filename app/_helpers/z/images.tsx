import { onFileServer } from 'app/_helpers/onFileServer';
import { sizedPicture } from 'app/_helpers/sizedPicture';
import { CONFIG } from 'app/config';
import { colors } from './colors';
import { escapeAttribute } from './texts';

/** A member as legacy records describe them. Whether a key exists can matter. */
export interface AvatarRecord {
  first_name?: string;
  last_name?: string;
  email?: string;
  display_user_name?: string;
  user_alias?: string;
  alias?: string;
  user_id?: number | string;
  user_avatar_src?: string;
  user_avatar_src_t?: string;
}

interface PostRecord extends AvatarRecord {
  thumbnail_url?: string;
  loop_icon?: string;
}

/** The URL of a stored image in this size, or of a gray placeholder without one. */
function imageSize(url: string | undefined, width: number, height: number, crop = false) {
  if (!url) return `${CONFIG.pluginServerUrl}/242/public/images/bc/eg/ci/grey_${width}x${height}.png`;
  return onFileServer(sizedPicture(url, { width, height, crop }));
}

function nameOf(record: AvatarRecord) {
  const { display_user_name, user_alias, alias, email } = record;
  const hasNames = 'first_name' in record;
  const [first, last] = hasNames
    ? [record.first_name, record.last_name]
    : (display_user_name ?? '').split(' ');
  const own = first ? `${first} ${last ?? ''}` : email;
  const names = [hasNames ? own : '', display_user_name, user_alias, alias];
  return { first, last, name: names.find((name) => name?.trim()) ?? '' };
}

function initialsOf(record: AvatarRecord) {
  const { first, last, name } = nameOf(record);
  if (first) return `${first[0]}${last?.[0] ?? ''}`;
  if (record.email) return record.email[0] ?? '';
  return (name.match(/\b\w/g) ?? []).slice(0, 2).join('');
}

/** An image, or the initials on one of twelve colors. */
function describeAvatar(record: AvatarRecord, source: string | undefined, width: number, height: number) {
  const { name } = nameOf(record);
  const initials = initialsOf(record);
  return {
    name,
    id: record.user_id ?? '',
    src: source && (source.startsWith('http') ? source : imageSize(source, 2 * width, 2 * height, true)),
    initials,
    color: initials && `cBG${colors.getColorAlpha(initials)}`,
  };
}

function userAvatar(record: AvatarRecord, width: number, height: number, classes = '', attributes = '') {
  if (typeof record !== 'object' || record === null) return '';
  const { name, id, src, initials, color } = describeAvatar(record, record.user_avatar_src, width, height);
  const shared = `title="${escapeAttribute(name)}" data-id="${escapeAttribute(id)}" ${attributes}`;
  return src
    ? `<img src="${escapeAttribute(src)}" ${shared} width="${width}" height="${height}" class="userAvatar ${classes}">`
    : `<span class="userAvatarDefault ${classes} ${color}" ${shared} style="width:${width}px;height:${height}px;line-height:${height}px">${escapeAttribute(initials)}</span>`;
}

/** Replaces text in the URLs of the element's images. */
function swapImg(id: string, before: string, after: string) {
  const element = document.getElementById(id);
  if (!element) return;
  element.style.backgroundImage = element.style.backgroundImage.replace(before, after);
  if (element instanceof HTMLImageElement) element.src = element.src.replace(before, after);
}

const LAST_ATTEMPT = 100;
let pictures = 0;

/** Images and avatars of legacy records. */
export const images = {
  imageSize,
  userAvatar,
  swapImg,

  userAvatarJSX: (record: AvatarRecord, width: number, height: number, classes = '') => {
    if (typeof record !== 'object' || record === null) return '';
    const source = record.user_avatar_src || record.user_avatar_src_t;
    const { name, id, src, initials, color } = describeAvatar(record, source, width, height);
    const shared = { title: name, 'data-id': id };
    return src ? (
      <img {...shared} src={src} alt="" width={width} height={height} className={`userAvatar ${classes}`} />
    ) : (
      <span
        {...shared}
        className={`userAvatarDefault ${classes} ${color}`}
        style={{ display: 'inline-block', width, height, lineHeight: `${height}px` }}
      >
        {initials}
      </span>
    );
  },

  postThumb: (post: PostRecord, width: number, height: number, classes = '') => {
    const picture = (source: string, className: string, size: [number, number]) =>
      `<img src="${escapeAttribute(imageSize(source, size[0], size[1], true))}" class="${className}"`;
    if (post.thumbnail_url) {
      const image = picture(post.thumbnail_url, `postThumb ${classes}`, [2 * width, 2 * height]);
      return `${image} width="${width}" height="${height}">`;
    }
    if (!post.loop_icon) return userAvatar(post, width, height, `postThumb ${classes}`);
    const avatar = userAvatar(post, 32, 32, `postNoThumb ${classes}`);
    return `<div class="noThumbHolder">${avatar}${picture(post.loop_icon, 'listItemLoopIcon', [120, 120])}></div>`;
  },

  /**
   * Shows a temporary image until the server has created the real one; until then the server sends a placeholder of
   * the expected size.
   */
  checkLoaded: (url: string, interim?: string, id?: string, width?: number, height?: number) => {
    pictures += 1;
    const imageId = id ?? `checkThumbLoaded${pictures}`;
    const shown = interim ?? url;
    const attempt = (count: number) => {
      const source = count ? `${url}?_=${count}` : url;
      const image = new Image();
      image.onload = () => {
        const { naturalWidth, naturalHeight } = image;
        const isWaiting = width
          ? naturalWidth === width && naturalHeight === height
          : naturalWidth === naturalHeight;
        if (!isWaiting) {
          if (count) swapImg(imageId, shown, source);
          return;
        }
        if (!count && interim) swapImg(imageId, url, interim);
        const delay = 6000 + 150 * count + Math.random() * 6000;
        if (count < LAST_ATTEMPT) window.setTimeout(() => attempt(count + 1), delay);
      };
      image.src = source;
    };
    window.setTimeout(() => attempt(0), 100);
    return imageId;
  },
};
