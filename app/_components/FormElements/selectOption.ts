import type { ReactNode } from 'react';

export interface SelectOption {
  value: string | number;
  label: ReactNode;
  disabled?: boolean;
  /** A heading for the options below it, which can't be selected. */
  isGroupLabel?: boolean;
  /** Belongs to the group above it. */
  suboption?: boolean;
}
