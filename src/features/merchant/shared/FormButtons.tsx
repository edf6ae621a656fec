import { useFormikContext } from 'formik';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';

interface Props {
  submitTitle: string;
  /** It is on its way: nothing can be sent meanwhile. */
  submitting: boolean;
  onCancel(): void;
  testID?: string;
}

/** The end of a form: leaves all as it was, or sends it. */
export function FormButtons({ submitTitle, submitting, onCancel, testID }: Props) {
  const { submitForm } = useFormikContext();
  return (
    <View style={styles.buttons}>
      <Button type="light" title={translate('cancel')} onPress={onCancel} style={styles.button} />
      <Button
        testID={testID}
        title={submitTitle}
        loading={submitting}
        onPress={() => void submitForm()}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: 12 }, button: { flex: 1 } });
