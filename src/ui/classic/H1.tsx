/*
 * A level 1 heading; `level` comes last, so props can't change it.
 */
import { BaseHeading } from '../base/BaseHeading';
import type { HeadingTextProps } from '../base/props';

export type H1Props = HeadingTextProps;

export const H1 = (props: HeadingTextProps) => <BaseHeading {...props} level={1} />;
