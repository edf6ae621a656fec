/*
 * Offers a way to carry the check on elsewhere: a link, as a QR code and as text to copy. The link
 * and its error live in the store, not here. On mounting the component asks for a link if there is
 * none, then draws a spinner, an error with a reload, or the link, by what the slice holds.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { translate } from '@/i18n';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { Spin } from '@/ui/kit/Spin';
import { VText } from '@/ui/kit/VText';
import { ZorvQR } from '@/ui/media/ZorvQR';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { preBuildLivenessDetection } from '../actions';
import { verifyWithLdkyc } from '../slice';

/** The way to go on with another device. */
export function LivenessDetectionSharableLink({ mediaSupportChecked }: { mediaSupportChecked?: boolean }) {
  const dispatch = useDispatch();
  const { livenessDetectionUrl: link, livenessDetectionUrlError: error } = useSelector(verifyWithLdkyc.select);
  const build = () => void dispatch(preBuildLivenessDetection());
  // Runs on mounting only. A link that is already in the store is used again, and a failed build
  // is repeated only through the reload of LoadFailed.
  useEffect(() => {
    if (link === null) build();
  }, []);
  // The error counts only while there is no link.
  if (link === null) return error ? <LoadFailed isPart message={error} onReload={build} /> : <Spin />;
  return (
    <View style={styles.place}>
      {!mediaSupportChecked && <VText type="h3">{translate('or').toUpperCase()}</VText>}
      <VText align="center">{translate('scan_qr_code_or_copy_link_on_another_device')}</VText>
      <ZorvQR sm hasBorder center id="liveness_detection_link_qr" text={link} />
      <View style={styles.link}>
        <CopiableArea value={link} onCopy={() => sendEventLog('copy_liveness_url')} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ place: { alignItems: 'center', gap: 20 }, link: { maxWidth: '100%' } });
