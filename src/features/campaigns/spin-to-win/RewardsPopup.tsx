/*
 * Puts the reward steps into a modal whose visibility belongs to the parent: the modal's own close
 * and the OK button both just call `onClose`, and the popup stays until `isOpen` changes.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { ModalWrapper } from '@/ui/classic/ModalWrapper';
import { Button } from '@/ui/kit/Button';
import { RewardSteps } from './RewardSteps';

/** For whoever wants to know before the first spin. */
export const RewardsPopup = ({ isOpen, onClose }: { isOpen: boolean; onClose(): void }) => (
  <ModalWrapper isOpened={isOpen} onClose={onClose} modalSize="md">
    <View style={styles.body}>
      <RewardSteps head={translate('spin_rewards_how')} />
      <Button title="OK" onPress={onClose} />
    </View>
  </ModalWrapper>
);

const styles = StyleSheet.create({ body: { gap: 24, padding: 24 } });
