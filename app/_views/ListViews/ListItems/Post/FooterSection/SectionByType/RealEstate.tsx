import { decodeString } from 'app/_helpers/decodeString';
import { formatPrice } from './formatPrice';
import { Pill } from './Pill';

const UNKNOWN = 'N/A';

/** A figure as it stands in the form: a value, or the choices of a list. */
type Figure = string | number | { value?: string | number }[];

interface RealEstateProps {
  /** Said by the figures alone. */
  status?: string;
  bedrooms?: Figure | null;
  baths?: Figure | null;
  price?: string | number | null;
}

export function RealEstate({ bedrooms, baths, price }: RealEstateProps) {
  const bathsText = readFigure(baths);
  const rooms = `${readFigure(bedrooms)} / ${bathsText === UNKNOWN ? UNKNOWN : `${bathsText} bath`}`;
  return (
    <>
      <Pill>{decodeString(rooms)}</Pill>
      {price && price !== UNKNOWN ? <Pill>{decodeString(`$${formatPrice(price)}`)}</Pill> : null}
    </>
  );
}

function readFigure(figure: Figure | null | undefined) {
  if (Array.isArray(figure)) return figure.map(({ value = '' }) => value).join(',');
  return String(figure ?? UNKNOWN);
}
