import styled, { type CreateStyled } from '@emotion/styled';

type Options = { shouldForwardProp?: (name: string) => boolean };

/** Elements that keep some of their properties to themselves would hand `as` to the page instead of following it. */
const withAs = ({ shouldForwardProp, ...options }: Options): Options =>
  shouldForwardProp
    ? { ...options, shouldForwardProp: (name) => name !== 'as' && shouldForwardProp(name) }
    : options;

/** The factory of every styled element; each receives the theme. */
export default Object.assign(
  (tag: 'div', options: Options = {}) => styled(tag, withAs(options)),
  styled,
) as CreateStyled;
