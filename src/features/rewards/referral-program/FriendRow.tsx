/*
 * Draws friends as cards in a common frame: `FriendRows` is the frame, `FriendCard` one friend in
 * it. The caller passes amount and note as finished texts, while the date is formatted here. On a
 * narrow screen the action stands below the facts, on a wide one at the end of the same line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/dates';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { useMdScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';

export const FriendRows = ({ testID, children }: { testID: string; children: ReactNode }) => (
  <View testID={testID} style={styles.rows}>
    {children}
  </View>
);

/**
 * An amount with `isEarned` gets a plus and turns green: "5 USDT" is drawn as "+5 USDT". Without
 * an amount the flag changes nothing.
 */
interface Props {
  /**
   * It also names the profile that the link leads to, and is part of the card's test id.
   */
  username: string;
  /** Unix seconds. */
  joinedAt: number;
  /** Absent when they bring nothing any more. */
  amount?: string;
  /** The amount has arrived. */
  isEarned?: boolean;
  /** What stands below the amount. */
  note?: string;
  /** What can be done, or how it stands. On a phone it takes a line of its own. */
  action?: ReactNode;
}

/** One friend: who, since when, and what they bring. */
export function FriendCard({ username, joinedAt, amount, isEarned, note, action }: Props) {
  // On a wide screen `wide` turns the column into a row, and `atEnd` gives the action a fixed
  // width of 200, so that the amounts of cards with an action end at the same place.
  const isWide = useMdScreen();
  return (
    <View testID={`friend-${username}`} style={[styles.row, isWide && styles.wide]}>
      <View style={styles.facts}>
        <View style={styles.who}>
          <RootLink to={{ type: 'root.profile', payload: { username } }}>{username}</RootLink>
          <VText type="l4" color="text500">
            {translate('referral_joined', { date: formatDate(joinedAt) })}
          </VText>
        </View>
        <View style={styles.amount}>
          {amount && (
            <VText bold align="right" color={isEarned ? 'green500' : undefined}>
              {isEarned ? `+${amount}` : amount}
            </VText>
          )}
          {note && (
            <VText type="l4" color="text500" align="right">
              {note}
            </VText>
          )}
        </View>
      </View>
      {action && <View style={[styles.action, isWide && styles.atEnd]}>{action}</View>}
    </View>
  );
}

/**
 * The lines between the cards are gaps of 1 through which the grey of `rows` shows: without the
 * white of `row` the whole card would be grey.
 */
const styles = StyleSheet.create({
  rows: { gap: 1, borderRadius: 4, overflow: 'hidden', backgroundColor: COLORS.gray100 },
  row: { gap: 12, padding: 16, backgroundColor: COLORS.white },
  wide: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  facts: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  who: { flexShrink: 1, gap: 4 },
  amount: { gap: 4 },
  action: { flexDirection: 'row' },
  atEnd: { width: 200, justifyContent: 'flex-end' },
});
