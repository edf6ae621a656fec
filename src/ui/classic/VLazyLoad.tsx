import type { VLazyLoadProps } from './lazyLoadProps';

/** The phone app draws its screens whole. */
export const VLazyLoad = ({ children }: VLazyLoadProps) => children;
