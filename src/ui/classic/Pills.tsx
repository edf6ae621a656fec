import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { RouteAction } from '@/core/location/records';
import { Chip } from '../base/chips/Chip';
import { ChipGroup } from '../base/chips/ChipGroup';
import type { PressHandler } from '../base/props';
import { useChoice } from '../base/useChoice';
import { COLORS } from '../kit/config/colors';
import { VTextWrapper } from './VTextWrapper';

export interface PillsProps<Value = unknown> {
  /** `to` is the page that `onClick` opens. */
  items: { value: Value; label?: ReactNode; name?: string; to?: RouteAction; onClick?: PressHandler }[];
  initialValue?: Value;
  onChange?(value: Value): void;
  testID?: string;
}

/** A row of pills, one of them marked. */
export function Pills<Value>({ items, initialValue, onChange, testID }: PillsProps<Value>) {
  const [chosen, choose] = useChoice({ value: initialValue });
  return (
    <ChipGroup testID={testID} gap={8}>
      {items.map(({ value, name, label = name, onClick }) => {
        const isChosen = value === chosen;
        return (
          <Chip
            key={`${value}`}
            isChosen={isChosen}
            onPress={event => {
              choose(value);
              onChange?.(value);
              onClick?.(event);
            }}
            style={[styles.pill, isChosen && styles.chosen]}
          >
            <VTextWrapper color={isChosen ? 'primaryA' : 'base'} bold={isChosen} webSelectable={false}>
              {label}
            </VTextWrapper>
          </Chip>
        );
      })}
    </ChipGroup>
  );
}

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: 16,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: COLORS.gray200,
    backgroundColor: COLORS.white,
  },
  chosen: { borderColor: COLORS.primaryA, backgroundColor: COLORS.violet40 },
});
