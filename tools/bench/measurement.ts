import type { BenchPlatform } from './platform';

export interface Measurement {
  name: string;
  value: number;
  unit: string;
  /** The highest value that passes. */
  limit: number;
}

/** Measures one thing in the production build. */
export type Measure = (platform: BenchPlatform) => Promise<Measurement[]>;
