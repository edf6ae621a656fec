/*
 * Chooses by the address who draws the gift: with the `in_app` query the surrounding app does,
 * otherwise the page asks the servers itself.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { useLocationQuery } from '@/navigation';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { IN_APP } from '../messages';
import { useWheelCampaign } from './useWheelCampaign';
import { WheelInApp } from './WheelInApp';
import { WheelOverPage } from './WheelOverPage';

/** The wheel of a campaign on the website, which the phone app shows too. */
export const WheelPage = () => (useLocationQuery()[IN_APP] ? <WheelInApp /> : <WheelOnSite />);

function WheelOnSite() {
  // Open from the start, so the heading and the button matter only after closing. Closing unmounts
  // `WheelOverPage`, whose hook then clears the result; opening it again asks anew whether a
  // logged-in user has a turn.
  const [isOpen, setOpen] = useState(true);
  const entityType = useWheelCampaign();
  return (
    <View style={styles.page}>
      <VText heading={PAGE_HEADING} type="h2">
        {translate('wheel_title')}
      </VText>
      <Button title={translate('wheel_open')} onPress={() => setOpen(true)} />
      {isOpen && <WheelOverPage entityType={entityType} onClose={() => setOpen(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { alignItems: 'center', gap: 24, paddingVertical: 64 } });
