/*
 * A level 3 heading; `level` comes last, so props can't change it.
 */
import { BaseHeading } from '../base/BaseHeading';
import type { HeadingTextProps } from '../base/props';

export type H3Props = HeadingTextProps;

export const H3 = (props: HeadingTextProps) => <BaseHeading {...props} level={3} />;
