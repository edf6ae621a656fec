import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { ModalWrapper } from '@/ui/classic/ModalWrapper';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { resetRuleUser } from './actions';
import { selectNoPermission } from './slice';

/** Stands beside each wheel, and says why it did not turn. A campaign may have rules of its own to tell. */
export function NoPermissionPopup({ children }: { children?: ReactNode }) {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext); // a phone keeps the page below, which has a wheel too
  const isRefused = useSelector(selectNoPermission);
  const close = () => void dispatch(resetRuleUser());
  return (
    <ModalWrapper isOpened={isInFront && isRefused} onClose={close} modalSize="md">
      <View testID="wheel-no-turn" style={styles.body}>
        {children ?? <VText align="center">{translate('wheel_no_turn')}</VText>}
        <Button title="OK" onPress={close} />
      </View>
    </ModalWrapper>
  );
}

const styles = StyleSheet.create({ body: { gap: 24, padding: 24 } });
