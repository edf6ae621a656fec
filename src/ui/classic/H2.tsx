/*
 * A level 2 heading; `level` comes last, so props can't change it.
 */
import { BaseHeading } from '../base/BaseHeading';
import type { HeadingTextProps } from '../base/props';

export type H2Props = HeadingTextProps;

export const H2 = (props: HeadingTextProps) => <BaseHeading {...props} level={2} />;
