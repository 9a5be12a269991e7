import { Icon } from 'app/_components/Icon/Icon';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T3, T6 } from 'app/theme/typography';

/** Below this width in pixels, the wizard shows icons instead of text. */
export const COMPACT_WIDTH = 800;

/** The scroll container of the wizard. */
export const ScrollableWrapper = styled.div`
  display: flex;
  flex-direction: column;
  flex: 1;
  min-height: 0;
  padding: 1rem;
  overflow-y: scroll;
  outline: none;
`;

/** The content of a step. */
export const Part = styled.section`
  display: flex;
  flex-direction: column;
  flex: none;
  gap: 1rem;
  width: 100%;
  max-width: 600px;
  margin: 0 auto;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

export const PartTitle = styled(T3.withComponent('h2'))`
  margin: 0;
`;

export const Section = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.25rem;
`;

/** An explanatory text. */
export const Blurb = styled(T6)`
  margin: 0 0.25rem;
  font-style: italic;
`;

/** A heading with its information icon. */
export const Caption = styled.div`
  display: flex;
  align-items: center;
  min-height: 2.5rem;
`;

export const InfoIcon = styled(Icon)`
  color: ${({ theme }) => theme.color.accentText};
`;

export const Avatar = styled.img`
  display: block;
  box-sizing: border-box;
  width: 100px;
  height: 100px;
  border: 2px solid #ffffff;
  border-radius: 50%;
  background: ${({ theme }) => theme.color.white};
  object-fit: cover;
`;

export const Upload = styled.button`
  position: absolute;
  right: -10px;
  bottom: -10px;
  display: flex;
  align-items: center;
  justify-content: center;
  width: 50px;
  height: 50px;
  border: none;
  border-radius: 50%;
  background: rgba(0, 0, 0, 0.65);
  color: #ffffff;
  font-size: 1.25rem;
  cursor: pointer;
  ${focusRing}
`;

/** The image is set as an inline style, since a selected one can be a data URL of several megabytes. */
export const BannerContainer = styled.div`
  display: flex;
  align-items: center;
  justify-content: center;
  height: 120px;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.primary} top / cover no-repeat;
`;

export const NumberPicker = styled.input`
  box-sizing: border-box;
  width: 100px;
  max-width: 80%;
  height: 2.5rem;
  padding: 0 0.5rem;
  border: 2px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  color: inherit;
  font: inherit;
  ${focusRing}
`;
