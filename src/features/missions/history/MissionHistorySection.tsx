/*
 * Lists earlier missions as rows in a card, with title, date of creation, status and a button that
 * opens the mission. It keeps no state and loads nothing itself: the missions come in as props,
 * and a press goes to root.mission with the id of that row. Loading and further pages are the
 * business of withLoadMore, which the container wraps around it.
 */
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/dates';
import { useStateGo } from '@/core/location';
import { beforeValue, translate } from '@/i18n';
import { Card } from '@/ui/classic/Card';
import { VTable } from '@/ui/classic/VTable';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import type { GrowingList } from '@/ui/shared/withLoadMore';
import { MissionStatusLozenge } from '../MissionStatusLozenge';
import type { Mission } from '../records';

/**
 * Extends the props type that withLoadMore exports, so that the section can be wrapped by it; the
 * section itself reads just the missions.
 */
interface Props extends GrowingList {
  missions: Mission[];
}

/**
 * The visible word is the same on all the buttons, so the accessibility label adds the mission's
 * title to tell them apart.
 */
export function MissionHistorySection({ missions }: Props) {
  const stateGo = useStateGo();
  return (
    <Card header={translate('history')} noBodyPadding>
      <VTable fullWidth>
        {missions.map(({ id, title, status, created_at_timestamp }) => (
          <VTable.Row key={id} style={styles.row}>
            <View style={styles.mission}>
              <VText bold numberOfLines={1}>
                {title}
              </VText>
              <View style={styles.state}>
                <VText type="l4" color="text600">
                  {formatDate(created_at_timestamp)}
                </VText>
                <MissionStatusLozenge status={status} />
              </View>
            </View>
            <Button
              type="light"
              size="extra-small"
              title={translate('view')}
              accessibilityLabel={`${beforeValue(translate('view'))}${title}`}
              onPress={() => stateGo({ type: 'root.mission', payload: { id } })}
            />
          </VTable.Row>
        ))}
      </VTable>
    </Card>
  );
}

/**
 * The text takes the width that the button leaves, so a long title is cut to its one line and does
 * not push the button out.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 16, padding: 16 },
  mission: { flex: 1, gap: 4 },
  state: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
