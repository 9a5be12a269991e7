import { decodeString } from 'app/_helpers/decodeString';
import { formatPrice } from './formatPrice';
import { Pill } from './Pill';

const UNKNOWN = 'N/A';

/** A value as stored in the form: a single one, or the selected options of a list. */
type Figure = string | number | { value?: string | number }[];

interface RealEstateProps {
  /** Not shown, since the values below are enough. */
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
