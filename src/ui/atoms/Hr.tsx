/*
 * Builds `Hr` through `placeholder`, typed so that callers may omit both props.
 */
import { placeholder } from '../pending';

export interface HrProps {
  size?: 'none' | 'xs' | 'sm' | 'md';
  opaque?: boolean;
}

export const Hr = placeholder<HrProps>('atoms/Hr');
