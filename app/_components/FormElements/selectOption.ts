import type { ReactNode } from 'react';

export interface SelectOption {
  value: string | number;
  label: ReactNode;
  disabled?: boolean;
  /** Heads the options below it and can't be chosen. */
  isGroupLabel?: boolean;
  /** Belongs to the group above it. */
  suboption?: boolean;
}
