import type { PopupProps } from 'app/_components/FormElements/RichTextEditor/toolbar/Command';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { StyledMenuItem } from './menuElements';

const COLORS = {
  'Dark green': '#1e7145',
  Green: '#61bd6d',
  Teal: '#1abc9c',
  Sky: '#54acd2',
  Blue: '#2c82c9',
  Violet: '#9365b8',
  'Dark blue': '#2c3e50',
  Black: '#000000',
  Yellow: '#f7da64',
  Amber: '#fba026',
  Orange: '#eb6b56',
  Red: '#e25041',
  'Dark red': '#b8312f',
  Grey: '#a38f84',
  'Light grey': '#d1d5d8',
  White: '#ffffff',
};

interface ColorPopupProps extends PopupProps {
  command: 'forecolor' | 'background';
}

function ColorPopup({ command, engine, close, textColors }: ColorPopupProps) {
  const choose = (color: string) => {
    close();
    engine.run(command, color);
  };
  return (
    <>
      <StyledPalette columns={textColors ? 3 : 8}>
        {Object.entries(textColors ?? COLORS).map(([name, color]) => (
          <StyledColor
            key={name}
            type="button"
            title={name}
            aria-label={name}
            style={{ background: color }}
            onClick={() => choose(color)}
          />
        ))}
      </StyledPalette>
      <StyledMenuItem type="button" onClick={() => choose('')}>
        No color
      </StyledMenuItem>
    </>
  );
}

export const TextColorPopup = (props: PopupProps) => <ColorPopup {...props} command="forecolor" />;
export const BackgroundColorPopup = ({ textColors: _, ...props }: PopupProps) => (
  <ColorPopup {...props} command="background" />
);

const StyledPalette = styled('div', { shouldForwardProp: (name) => name !== 'columns' })<{ columns: number }>`
  display: grid;
  grid-template-columns: repeat(${({ columns }) => columns}, 1.5rem);
  gap: 0.5rem;
  justify-content: center;
  padding: 1rem 1rem 0.5rem;
`;

const StyledColor = styled.button`
  height: 1.5rem;
  padding: 0;
  border: 1px solid ${({ theme }) => theme.color.neutral[400]};
  border-radius: 50%;
  cursor: pointer;
  ${innerFocusRing}
`;
