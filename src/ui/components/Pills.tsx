/*
 * Types a generic choice control whose component comes from `placeholder`.
 */
import type { ReactElement, ReactNode } from 'react';
import type { RouteAction } from '@/navigation/records';
import type { PressHandler } from '../base/props';
import { placeholder } from '../pending';

export interface PillsProps<Value = unknown> {
  items: { value: Value; label?: ReactNode; name?: string; to?: RouteAction; onClick?: PressHandler }[];
  initialValue?: Value;
  onChange?(value: Value): void;
  testID?: string;
}

/**
 * The cast lets `Value` be inferred at each use; without it `onChange` would get `unknown`.
 */
export const Pills = placeholder<PillsProps>('components/Pills') as <Value>(props: PillsProps<Value>) => ReactElement;
