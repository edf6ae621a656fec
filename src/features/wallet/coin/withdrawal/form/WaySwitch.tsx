/*
 * Lets the user pick a way of sending in two steps: tabs for the groups, then a choice inside the
 * open group if it has more than one way. It keeps no state: the open tab is derived from the
 * current type, and each change goes to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { InlineSelect } from '@/ui/kit/InlineSelect';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import type { WithdrawalType } from '../records';
import type { offeredWays } from './ways';

interface Props {
  groups: ReturnType<typeof offeredWays>;
  withdrawalType: WithdrawalType;
  onChange(type: WithdrawalType): void;
}

/** To an address or to somebody, and then how exactly. */
export function WaySwitch({ groups, withdrawalType, onChange }: Props) {
  // A type that is in no group gives -1, and the ways are then an empty list.
  const current = groups.findIndex(({ ways }) => ways.some(({ type }) => type === withdrawalType));
  const ways = groups[current]?.ways ?? [];
  const open = (index: number) => {
    const first = groups[index]?.ways[0];
    // A tap on the open tab is ignored, or it would throw the user back to the first way of that
    // group.
    if (first && index !== current) onChange(first.type);
  };
  if (groups.length < 2) return null;
  return (
    <View style={styles.choices}>
      <SegmentTab
        testID="withdrawal-types"
        tabs={groups.map(({ name }) => ({ name: translate(name) }))}
        currentTab={current}
        onChangeTab={open}
      />
      {ways.length > 1 && (
        <InlineSelect
          itemSpacing="2x"
          items={ways.map(({ type, name }) => ({ value: type, label: translate(name), testID: type }))}
          value={withdrawalType}
          onChange={onChange}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ choices: { gap: 12, marginBottom: 12 } });
