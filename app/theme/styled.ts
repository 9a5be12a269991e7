import styled, { type CreateStyled } from '@emotion/styled';

type Options = { shouldForwardProp?: (name: string) => boolean };

/** Without this, elements with their own `shouldForwardProp` would render `as` as an attribute. */
const withAs = ({ shouldForwardProp, ...options }: Options): Options =>
  shouldForwardProp
    ? { ...options, shouldForwardProp: (name) => name !== 'as' && shouldForwardProp(name) }
    : options;

/** Creates styled elements with the app's theme as their type. */
export default Object.assign(
  (tag: 'div', options: Options = {}) => styled(tag, withAs(options)),
  styled,
) as CreateStyled;
