import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n/translate';
import { SIGNALS } from '../../base/signals';
import { usePressOnce } from '../../base/usePressOnce';
import { Alert } from '../../classic/Alert';
import { Icon } from '../../classic/Icon';
import { PlainText } from '../../classic/PlainText';
import { Button } from '../../kit/Button';

export interface LoadFailedProps {
  /** What happened, in words that help. */
  message: ReactNode;
  /** Without it there is nothing to be tried again. */
  onReload?: () => unknown;
  /** The rest of the page is there: only a strip says what is missing. */
  isPart?: boolean;
  testID?: string;
}

/** Stands where something could not be loaded, with the way to try again. */
export function LoadFailed({ message, onReload, isPart, testID }: LoadFailedProps) {
  const { press, isWorking } = usePressOnce(onReload);
  const retry = onReload && (
    <Button
      type="light"
      size={isPart ? 'extra-small' : 'small'}
      wider={!isPart}
      loading={isWorking}
      title={translate('ui_try_again')}
      onPress={press}
    />
  );
  if (isPart)
    return (
      <Alert variant="warning" testID={testID}>
        <View role="alert" style={styles.strip}>
          <View style={styles.words}>
            <PlainText>{message}</PlainText>
          </View>
          {retry}
        </View>
      </Alert>
    );
  return (
    <View role="alert" testID={testID} style={styles.place}>
      <Icon
        icon="warning"
        bgShape="circle"
        size={40}
        color={SIGNALS.danger.color}
        bgColor={SIGNALS.danger.background}
      />
      <PlainText align="center">{message}</PlainText>
      {retry}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: 12, paddingVertical: 24, paddingHorizontal: 16 },
  strip: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  words: { flexGrow: 1, flexShrink: 1, flexBasis: 160 },
});
