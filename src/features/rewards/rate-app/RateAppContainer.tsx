/*
 * Opens a modal that asks for a review, once on a device. `useShowRateApp` says whether this user
 * may be asked; then the storage of the device is read, and the modal opens only if nothing is
 * noted there. Whoever agrees is led to `root.rateOurApp` with the campaign and the review store
 * in the query.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import { getAsyncStorageItem, saveItem } from '@/core/storage';
import { translate } from '@/i18n';
import { getReviewStore } from '@/platform/target';
import type { OpenHandle } from '@/ui/base/props';
import { Button } from '@/ui/kit/Button';
import { Modal } from '@/ui/kit/Modal';
import { VText } from '@/ui/kit/VText';
import { useShowRateApp } from './useShowRateApp';

/** Under which the device notes that its user was asked: nobody is asked twice. */
const ASKED_AT = 'rate_app_asked_at';

/** Asks whoever has just got what they wanted for a review. */
export function RateAppContainer({ utmCampaign }: { utmCampaign: string }) {
  const stateGo = useStateGo();
  const country = useServerEnv('current_country', '');
  const mayAsk = useShowRateApp();
  const modal = useRef<OpenHandle>(null);
  useEffect(() => {
    // The user may become known only after the first drawing: the effect runs again when `mayAsk`
    // turns true.
    if (!mayAsk) return;
    void getAsyncStorageItem(ASKED_AT).then(askedAt => {
      // Whatever is noted counts as asked; the time is not compared with anything.
      if (askedAt !== undefined) return;
      modal.current?.open();
      // Noted as the modal opens, not when a button is pressed, so closing it also counts.
      return saveItem(ASKED_AT, Date.now());
    });
  }, [mayAsk]);
  const review = () =>
    stateGo({ type: 'root.rateOurApp', query: { utm_campaign: utmCampaign, destination: getReviewStore() } });
  // Drawn even for those who may not be asked: the ref must be set by the time the storage
  // answers.
  return (
    <Modal ref={modal} testID="rate-app-modal" width={420} title={translate('rate_app_popup_title')}>
      <View style={styles.body}>
        <VText type="l2" align="center" color="text900">
          {translate(country === 'za' ? 'rate_app_text_in_za' : 'rate_app_text')}
        </VText>
        <Button testID="rate-now" size="small" title={translate('review_now')} onPress={review} />
        <Button type="text" size="small" title={translate('close')} onPress={() => modal.current?.close()} />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ body: { alignItems: 'center', gap: 12 } });
