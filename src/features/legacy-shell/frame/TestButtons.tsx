/*
 * Draws a row of buttons with fixed test ids that make a network request or open login links in
 * the shell. `TestButtons` hands its `open` to the login buttons, so a press dispatches `initPath`
 * with a link from `loginLink`. The network button needs nothing from outside and keeps its result
 * in local state.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { canReachUrl } from '@/platform/canReachUrl';
import { settings } from '@/platform/settings';
import { decodeDomains } from '@/platform/settingsRecord';
import { initPath } from '../core/actions';
import { extractUrl } from '../core/addresses';
import { PRIMARY_URL } from '../core/constants';

interface TestButtonProps {
  testID: string;
  label: string;
  /**
   * Goes on the text inside, so that a test can read the label apart from the button.
   */
  labelID?: string;
  onPress: () => void;
}

const TestButton = ({ testID, label, labelID, onPress }: TestButtonProps) => (
  <Pressable role="button" testID={testID} onPress={onPress} style={styles.button}>
    <Text testID={labelID} style={styles.text}>
      {label}
    </Text>
  </Pressable>
);

/** Asks an outside service over a line that is not encrypted, and tells that it has. */
export function NetworkTestButton() {
  const [isTested, setTested] = useState(false);
  const test = async () => {
    // Waits for the request to end but drops its answer: the label says that the attempt was made,
    // not that the address was reached.
    await canReachUrl(decodeDomains(settings.ADDRESS_LOOKUP_URLS)[0] ?? '');
    setTested(true);
  };
  return (
    <TestButton
      testID="network_test_button"
      labelID="network_test_button_label"
      label={isTested ? 'Tested' : 'Not Tested'}
      onPress={() => void test()}
    />
  );
}

/** A link that somebody might have pressed in a mail. */
const loginLink = (coin: string) => `vantorix://${extractUrl(PRIMARY_URL).hostname}/${coin}/?login=1`;

interface LoginProps {
  initPath: (link: string) => void;
}

/**
 * The prop is renamed to `open` here, as it would otherwise shadow the imported action `initPath`.
 */
export const LoginTestButton = ({ coin, initPath: open }: LoginProps & { coin: string }) => (
  <TestButton testID={`login_test_button_${coin}`} label={`login_${coin}`} onPress={() => open(loginLink(coin))} />
);
/**
 * The provider shows in the label and the test id alone; the link is the one for `btc`.
 */
export const LoginTestSocialButton = ({ provider, initPath: open }: LoginProps & { provider: string }) => (
  <TestButton testID={`login_test_button_social_${provider}`} label={provider} onPress={() => open(loginLink('btc'))} />
);

/** For test builds alone. */
export function TestButtons() {
  const dispatch = useDispatch();
  const open = (link: string) => void dispatch(initPath(link));
  return (
    <View style={styles.row}>
      <NetworkTestButton />
      {['btc', 'eth'].map(coin => (
        <LoginTestButton key={coin} coin={coin} initPath={open} />
      ))}
      {['google', 'facebook'].map(provider => (
        <LoginTestSocialButton key={provider} provider={provider} initPath={open} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 8 },
  text: { fontSize: 12 },
});
