/*
 * Frames an example of the kit with its name above it. The name is also the label of the section,
 * which gives it the region role, and the accessibility test finds specimens by that role and
 * name.
 */
import styled from 'app/theme/styled';
import { T7 } from 'app/theme/typography';
import type { ReactNode } from 'react';

interface SpecimenProps {
  name: string;
  children: ReactNode;
}

/** One component, or one of its states, under its name. */
export function Specimen({ name, children }: SpecimenProps) {
  return (
    <StyledSpecimen aria-label={name}>
      <T7>{name}</T7>
      <StyledContent>{children}</StyledContent>
    </StyledSpecimen>
  );
}

/**
 * A flex or grid item does not shrink below its content by default; the zero minimum lets wide
 * examples shrink.
 */
const StyledSpecimen = styled.section`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  min-width: 0;
  max-width: 100%;
`;

/**
 * The relative position makes this box the reference for absolutely positioned examples inside it.
 */
const StyledContent = styled.div`
  position: relative;
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  gap: 1rem;
`;
