/*
 * Renders the figures of a chart as a table that is hidden from view but stays readable to
 * assistive technology. Rows are keyed by label, so the labels within one chart must differ.
 */
import styled from 'app/theme/styled';
import { visuallyHidden } from 'app/theme/visuallyHidden';

interface ChartFiguresProps {
  name?: string;
  figures: readonly { label: string; value: number }[];
}

/** The chart's data as text for screen readers. */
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
