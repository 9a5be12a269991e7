import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { SelectBannerImage } from './SelectBannerImage';
import { SelectProfileImage } from './SelectProfileImage';

/** Buttons for the member's picture and banner. Each is saved as soon as it is selected. */
export function EditImagesButtons({ userId }: { userId: number }) {
  return (
    <StyledColumns>
      <div>
        <SelectProfileImage userId={userId} />
        <T6>160 x 160 recommended</T6>
      </div>
      <div>
        <SelectBannerImage userId={userId} />
        <T6>1200 x 260 recommended</T6>
      </div>
    </StyledColumns>
  );
}

const StyledColumns = styled.div`
  display: grid;
  grid-template-columns: repeat(auto-fit, minmax(9.5rem, 1fr));
  gap: 0.5rem;
  margin: 0.5rem 0;
`;
