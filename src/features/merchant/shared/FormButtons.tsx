import { useFormikContext } from 'formik';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { WayOut } from '@/ui/kit/WayOut';

interface Props {
  submitTitle: string;
  /** It is on its way: nothing can be sent meanwhile. */
  submitting: boolean;
  onCancel(): void;
  testID?: string;
}

/** The end of a form: sends it, or leaves all as it was. */
export function FormButtons({ submitTitle, submitting, onCancel, testID }: Props) {
  const { submitForm } = useFormikContext();
  return (
    <View style={styles.buttons}>
      <Button
        fullWidth
        takesEnter
        testID={testID}
        title={submitTitle}
        loading={submitting}
        onPress={() => void submitForm()}
      />
      <WayOut title={translate('merchant_leave_form')} onPress={onCancel} />
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 4 } });
