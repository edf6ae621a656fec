/*
 * Creates `H1` through `placeholder` with the shared heading props unchanged.
 */
import type { HeadingTextProps } from '../base/props';
import { placeholder } from '../pending';

export type H1Props = HeadingTextProps;

export const H1 = placeholder<H1Props>('components/H1');
