/** What an emptied text can keep. */
const SPACE = /<\/?(p|br|div|span|b|strong|i|em|u|s)\b[^>]*>|&nbsp;|\u200B|\s/gi;

/** Whether a field's value says nothing, as that of a field that nobody has filled. */
export function isBlank(value: unknown) {
  if (typeof value === 'string') return value.replace(SPACE, '') === '';
  return Array.isArray(value) ? value.length === 0 : !value && value !== 0;
}
