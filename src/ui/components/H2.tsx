/*
 * Creates `H2` through `placeholder` with the shared heading props unchanged.
 */
import type { HeadingTextProps } from '../base/props';
import { placeholder } from '../pending';

export type H2Props = HeadingTextProps;

export const H2 = placeholder<H2Props>('components/H2');
