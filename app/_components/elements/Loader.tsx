import type { ReactNode } from 'react';
import { Loader as Spinner } from './NewLoader';

interface LoaderProps {
  loading: boolean;
  children?: ReactNode;
  className?: string;
  /** In pixels. */
  width?: number | string;
}

/** @deprecated Shows a spinner instead of a legacy screen's content while it loads. */
export function Loader({ loading, children, className, width = 150 }: LoaderProps) {
  return loading ? <Spinner className={className} size={Number.parseInt(String(width), 10)} /> : children;
}
