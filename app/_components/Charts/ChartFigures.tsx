import styled from 'app/theme/styled';
import { visuallyHidden } from 'app/theme/visuallyHidden';

interface ChartFiguresProps {
  name?: string;
  figures: readonly { label: string; value: number }[];
}

/** The same figures as in the picture, for those who have them read out. */
export const ChartFigures = ({ name, figures }: ChartFiguresProps) => (
  <StyledFigures>
    <table>
      {name && <caption>{name}</caption>}
      <tbody>
        {figures.map(({ label, value }) => (
          <tr key={label}>
            <th scope="row">{label}</th>
            <td>{value}</td>
          </tr>
        ))}
      </tbody>
    </table>
  </StyledFigures>
);

const StyledFigures = styled.div`
  ${visuallyHidden}
`;
