import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AlertVariant } from '@/ui/base/props';
import { Alert } from '@/ui/classic/Alert';
import { Message } from '@/ui/classic/Message';
import { PlainText } from '@/ui/classic/PlainText';

interface AccountAlertProps {
  variant: AlertVariant;
  testID: string;
  /** The way out, as a button. Links stand in the words. */
  button?: ReactNode;
  children: ReactNode;
}

/** One thing about the account, in words, and what can be done about it. */
export const AccountAlert = ({ variant, testID, button, children }: AccountAlertProps) => (
  <Alert variant={variant} testID={testID}>
    <View style={styles.alert}>
      <View style={styles.words}>
        <Message type={variant} textSize={16} message={<PlainText size={16}>{children}</PlainText>} />
      </View>
      {button}
    </View>
  </Alert>
);

const styles = StyleSheet.create({
  alert: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  words: { flexGrow: 1, flexShrink: 1, flexBasis: 240 },
});
