import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Link } from '@/ui/kit/Link';
import { VText } from '@/ui/kit/VText';
import { WholeAddress } from '../../../dashboard/networks';

interface Props {
  original: string;
  onRestore(): void;
}

/** A slip of the finger, or a program that puts a thief's address in place of the one that was copied. */
export const NotAsPasted = ({ original, onRestore }: Props) => (
  <View role="alert" style={styles.place}>
    <AlertSection type="warning" hideCloseBtn testID="not-as-pasted">
      <VText>{translate('withdrawal_address_not_as_pasted')}</VText>
      <WholeAddress address={original} />
      <Link onPress={onRestore}>{translate('withdrawal_address_restore')}</Link>
    </AlertSection>
  </View>
);

const styles = StyleSheet.create({ place: { marginTop: 8 } });
