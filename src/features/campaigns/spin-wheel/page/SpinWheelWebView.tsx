/*
 * Shows one web address under the phone's header, with a spinner over it until the page has loaded
 * and a retry notice in its place after a failure. What the page says goes to `handleMessage`
 * unchecked, so the caller has to judge the sender by `from`.
 */
import { memo, type Ref, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { translate } from '@/i18n';
import { WebPage } from '@/platform/WebPage';
import type { WebPageHandle } from '@/platform/webPageRecord';
import { Spin } from '@/ui/kit/Spin';
import { LoadFailed } from '@/ui/shared';

interface Props {
  ref?: Ref<WebPageHandle>;
  uri: string;
  handleMessage(text: string, from: string): void;
}

/** Header and status bar of the phone. */
const ABOVE = 100;

/** The page of the wheel. It loads once; what it loads later is its own affair. */
export const SpinWheelWebView = memo(function SpinWheelWebView({ ref, uri, handleMessage }: Props) {
  // A window 800 high leaves 700 for the page.
  const height = useWindowDimensions().height - ABOVE;
  const [isThere, setIsThere] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  // Returning here unmounts `WebPage`, so trying again mounts a new one, which asks for the
  // address afresh.
  if (hasFailed) return <LoadFailed message={translate('fetching_data_error')} onReload={() => setFailed(false)} />;
  return (
    <View style={{ height }}>
      <WebPage
        ref={ref}
        address={uri}
        title={translate('wheel_title')}
        onMessage={handleMessage}
        onLoad={() => setIsThere(true)}
        onFail={() => setFailed(true)}
      />
      {!isThere && <Spin style={styles.waiting} />}
    </View>
  );
});

const styles = StyleSheet.create({
  waiting: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
