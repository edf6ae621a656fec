/*
 * Counts down to the contest's deadline in a card with four cells. The numbers come from
 * useCountdown and pass through ShowCounter, which sets their order and the dividers, to
 * DateTimeDisplay, which draws a single cell.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { useCountdown } from '@/ui/base/useCountdown';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { DEADLINE } from './contest';

/** The time that is left to sign up. It lies over the end of the banner. */
export function ContestCountdown() {
  // The hook returns a plain array, so the order of these names matters; below, the values are
  // passed by name.
  const [days, hours, minutes, seconds] = useCountdown(DEADLINE);
  return (
    <Container>
      <View style={styles.card}>
        <ShowCounter {...{ days, hours, minutes, seconds }} />
      </View>
    </Container>
  );
}

/**
 * The unit picks both the number and its label: "days" reads left.days and the text
 * time_format_days. A divider precedes each cell but the first, which makes three for four cells.
 */
const ShowCounter = (left: Record<'days' | 'hours' | 'minutes' | 'seconds', number>) => (
  <View role="timer" style={styles.cells}>
    {(['days', 'hours', 'minutes', 'seconds'] as const).map((unit, at) => (
      <Fragment key={unit}>
        {at > 0 && <View style={styles.divider} />}
        <DateTimeDisplay value={left[unit]} type={translate(`time_format_${unit}`)} />
      </Fragment>
    ))}
  </View>
);

const DateTimeDisplay = ({ value, type }: { value: number; type: string }) => (
  <View style={styles.cell}>
    <VText bold size={36}>
      {value}
    </VText>
    <VText size={12} color="text600">
      {type}
    </VText>
  </View>
);

/**
 * The negative top margin lifts the card over the banner, so the page has to place it directly
 * after ContestBanner.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 570,
    marginTop: -60,
    padding: 16,
    borderWidth: 1,
    borderColor: COLORS.gray200,
    borderRadius: 4,
    backgroundColor: COLORS.white,
  },
  cells: { flexDirection: 'row', alignItems: 'center' },
  cell: { flex: 1, alignItems: 'center' },
  divider: { width: 1, height: 70, backgroundColor: COLORS.gray200 },
});
