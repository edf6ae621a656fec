/*
 * The common shell of followed rows: a title, a date, a button to unfollow and room for the
 * present value. The title is a link only where the app has a page for the route, and plain text
 * otherwise.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDateString } from '@/core/dates';
import type { RouteAction } from '@/core/location/records';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';

interface RowFrameProps {
  title: string;
  /** The page of what is followed. */
  to: RouteAction;
  createdAt: string;
  /**
   * Called straight from the press, without a question first; the parent decides what follows.
   */
  onUnfollow(): void;
  /**
   * Stands below the head. A row may pass nothing yet, as a trade does until its price is known.
   */
  children?: ReactNode;
}

/** One followed item: what it was, when, and the way to let it go. */
export const RowFrame = ({ title, to, createdAt, onUnfollow, children }: RowFrameProps) => (
  <Card style={styles.card}>
    <View style={styles.head}>
      <View style={styles.words}>
        {isBuilt(to.type, to.payload) ? <RootLink to={to}>{title}</RootLink> : <VText>{title}</VText>}
        <VText type="l5" color="text500">
          {formatDateString(createdAt)}
        </VText>
      </View>
      <Button type="text" size="small" title={translate('unfollow')} onPress={onUnfollow} />
    </View>
    {children}
  </Card>
);

const styles = StyleSheet.create({
  card: { gap: 8 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  words: { flexGrow: 1, flexShrink: 1, gap: 2 },
});
