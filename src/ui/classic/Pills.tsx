import type { ReactNode } from 'react';
import type { RouteAction } from '@/core/location/records';
import { useChoice } from '../base/useChoice';
import { Chips } from '../kit/Chips';

export interface PillsProps<Value = unknown> {
  /** `to` is the page that `onClick` opens. */
  items: { value: Value; label?: ReactNode; name?: string; to?: RouteAction; onClick?(): void }[];
  initialValue?: Value;
  onChange?(value: Value): void;
  testID?: string;
}

/** A row of chips that remembers itself which one is chosen. */
export function Pills<Value>({ items, initialValue, onChange, testID }: PillsProps<Value>) {
  const [chosen, choose] = useChoice({ value: initialValue });
  return (
    <Chips
      testID={testID}
      items={items.map(({ value, name, label = name }) => ({ value, label }))}
      value={chosen}
      onChange={value => {
        choose(value);
        onChange?.(value);
        items.find(item => item.value === value)?.onClick?.();
      }}
    />
  );
}
