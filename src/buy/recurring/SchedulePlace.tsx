/*
 * Shows a skeleton, or the failure with a way to reload. It keeps no state: the caller decides
 * through error.
 */
import { StyleSheet, View } from 'react-native';
import { ContainerCompact } from '@/ui/atoms/ContainerCompact';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';

interface Props {
  /**
   * An empty string counts as no error, like null, and leaves the skeleton standing.
   */
  error: string | null;
  onReload(): void;
}

/** Stands where a schedule will be, or says why there is none. */
export const SchedulePlace = ({ error, onReload }: Props) => (
  <ContainerCompact>
    <View style={styles.place}>
      {error ? <LoadFailed message={error} onReload={onReload} /> : <Skeleton rows={4} />}
    </View>
  </ContainerCompact>
);

const styles = StyleSheet.create({ place: { paddingVertical: 24 } });
