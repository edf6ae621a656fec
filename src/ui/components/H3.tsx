/*
 * Creates `H3` through `placeholder` with the shared heading props unchanged.
 */
import type { HeadingTextProps } from '../base/props';
import { placeholder } from '../pending';

export type H3Props = HeadingTextProps;

export const H3 = placeholder<H3Props>('components/H3');
