/*
 * Builds an entry for each open group and shows them as pills on a large screen, or as a dropdown
 * otherwise. Choosing one dispatches `stateGo` with the group in the payload. The choice is not
 * kept here: it comes back through the `group` prop once the address has changed.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectIsLoggedIn, selectUserMlmCertificated } from '@/core/session';
import { translate } from '@/i18n';
import { stateGo } from '@/navigation';
import { Icon } from '@/ui/classic/Icon';
import { Pills } from '@/ui/classic/Pills';
import { SelectDropdownText } from '@/ui/classic/SelectDropdownText';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { selectPendingLesson } from '../profile';
import { type MlmGroup, nameOfGroup, openGroups } from './groups';

/** From one group to another. The courses carry a sign while some training is missing. */
export function MlmGroupsNavigation({ group }: { group?: MlmGroup }) {
  const dispatch = useDispatch();
  const pendingTrainingLesson = useSelector(selectPendingLesson);
  const mlmCertificated = useSelector(selectUserMlmCertificated);
  const isLoggedIn = useSelector(selectIsLoggedIn);
  // Either reason is enough: a certified user with a lesson still pending is warned too. Somebody
  // who isn't logged in gets no sign, whatever the other two values are.
  const showWarning = isLoggedIn && (!mlmCertificated || pendingTrainingLesson !== null);
  const items = openGroups.map(value => {
    const to = { type: 'root.mlm', payload: { group: value } };
    const name = nameOfGroup(value);
    const label =
      showWarning && value === 'learn-and-earn' ? (
        <View style={styles.label}>
          <VText bold={value === group}>{name}</VText>
          <Icon icon="warning" size={16} color="warning" accessibilityLabel={translate('lae_unfinished')} />
        </View>
      ) : (
        name
      );
    return { value, label, to, onClick: () => void dispatch(stateGo(to)) };
  });
  // Nothing returns before this hook, so it runs on each render as React demands. The key mounts
  // the pills anew when the group changes, so that they start from the new `initialValue`.
  if (useLgScreen()) return <Pills key={group} items={items} initialValue={group} />;
  // Some groups are reached by their address alone: they are no entries, but have a name.
  const label = items.some(({ value }) => value === group) ? undefined : nameOfGroup(group);
  return (
    <SelectDropdownText testID="mlm-group" size="md" items={items} value={group} toggleProps={{ bold: true, label }} />
  );
}

const styles = StyleSheet.create({ label: { flexDirection: 'row', alignItems: 'center', gap: 6 } });
