/** What may remain in a text after all input was deleted. */
const SPACE = /<\/?(p|br|div|span|b|strong|i|em|u|s)\b[^>]*>|&nbsp;|\u200B|\s/gi;

/** Whether a field's value is empty. */
export function isBlank(value: unknown) {
  if (typeof value === 'string') return value.replace(SPACE, '') === '';
  return Array.isArray(value) ? value.length === 0 : !value && value !== 0;
}
