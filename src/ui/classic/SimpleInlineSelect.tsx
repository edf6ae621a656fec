import { BaseSelect } from '../base/chips/BaseSelect';
import type { InlineChoiceProps } from '../base/props';

export interface SimpleInlineSelectProps<Value = unknown> extends InlineChoiceProps<Value> {
  /** Light text on dark. */
  negative?: boolean;
}

/** A row of plain texts to choose one from. */
export const SimpleInlineSelect = <Value,>(props: SimpleInlineSelectProps<Value>) => <BaseSelect {...props} simple />;
