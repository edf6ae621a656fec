import { BaseSelect } from '../base/chips/BaseSelect';
import type { InlineChoiceProps } from '../base/props';

export type InlineSelectProps<Value = unknown> = InlineChoiceProps<Value>;

/** A row of chips to choose one from. */
export const InlineSelect = <Value,>(props: InlineSelectProps<Value>) => <BaseSelect {...props} simple={false} />;
