import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { HeaderBackButton } from '@/ui/kit/HeaderBackButton';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';

interface Props {
  error: string | null;
  onReload(): void;
}

/** Stands where a schedule will be, or says why there is none. */
export function SchedulePlace({ error, onReload }: Props) {
  const stateGo = useStateGo();
  return (
    <ContainerCompact>
      <View style={styles.place}>
        <HeaderBackButton onPress={() => stateGo({ type: 'root.recurringBuy' })} />
        {error ? <LoadFailed message={error} onReload={onReload} /> : <Skeleton rows={4} />}
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ place: { gap: 16, paddingVertical: 16 } });
