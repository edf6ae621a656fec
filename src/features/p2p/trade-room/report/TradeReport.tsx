/*
 * Shows a report button and the popup in which the reason is written. Confirming dispatches
 * `submitTradeReport`, and the outcome comes back through the store: the report state of this
 * trade's ref tells whether it is being sent and what went wrong, and the trade itself tells
 * whether it was reported. Only the open popup and the typed text are local state. The button and
 * the error message each have two looks, chosen by the user's P2P V2 flag.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { selectUserP2PV2Enabled } from '@/core/session';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { PlainText } from '@/ui/classic/PlainText';
import { TextareaInput } from '@/ui/classic/TextareaInput';
import { VButton } from '@/ui/classic/VButton';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { submitTradeReport } from '../actions';
import { TradePopup } from '../popups/TradePopup';
import type { TradeWithRole } from '../records';
import { selectTradeReport } from '../state';

/** Reports the partner, once, with a reason in one's own words. */
export function TradeReport({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { trade, partner } = tradeWithRole;
  // A trade that says nothing about a report counts as not reported, so the button stays usable.
  const { ref, is_reported = false } = trade;
  const username = partner.username;
  const dispatch = useDispatch();
  const { submitting = false, submitError, errorMessage } = useSelector(selectTradeReport(ref));
  const [isOpened, setIsOpened] = useState(false);
  // Kept here and not in the popup, so closing the popup does not lose it. A reason of spaces
  // alone leaves the popup incomplete, but what is sent is the text as typed, untrimmed.
  const [reason, setReason] = useState('');
  // What came of it is shown where the button is. A reason that was not sent is still there when it opens again.
  useUpdate(() => {
    // When `submitting` falls back to false the popup closes, after a success and after a failure
    // alike. The message of a failure is drawn above the button, outside the popup.
    if (!submitting) setIsOpened(false);
  }, [submitting]);
  return (
    <View style={styles.report}>
      {submitError && errorMessage && <ReportFailed message={errorMessage} />}
      <ReportButton
        title={is_reported ? translate('reported') : translate('report_a_user', { username })}
        disabled={is_reported || submitting}
        onPress={() => setIsOpened(true)}
      />
      <TradePopup
        isOpened={isOpened}
        size="lg"
        title={translate('report_a_user', { username })}
        onClose={() => setIsOpened(false)}
        onConfirm={() => dispatch(submitTradeReport({ ref, reason }))}
        isIncomplete={!reason.trim() || submitting}
      >
        <View style={styles.report}>
          <VText type="l2">{translate('report_dialog_desc', { username })}</VText>
          <TextareaInput
            name="reason"
            label={translate('trade_what_happened')}
            value={reason}
            disabled={submitting}
            onChange={({ nativeEvent }) => setReason(nativeEvent.text)}
          />
        </View>
      </TradePopup>
    </View>
  );
}

/**
 * The message comes from the store as it is; only the frame around it differs between the two
 * looks.
 */
const ReportFailed = ({ message }: { message: string }) =>
  useSelector(selectUserP2PV2Enabled) ? (
    <AlertSection type="error" hideIcon hideCloseBtn>
      <VText type="l2" align="center">
        {message}
      </VText>
    </AlertSection>
  ) : (
    <Alert variant="danger">
      <PlainText align="center" size={16}>
        {message}
      </PlainText>
    </Alert>
  );

interface ReportButtonProps {
  title: string;
  disabled: boolean;
  onPress(): void;
}

function ReportButton({ title, disabled, onPress }: ReportButtonProps) {
  const isNewer = useSelector(selectUserP2PV2Enabled);
  // The test ID follows `disabled`, so it changes while a report is being sent and stays changed
  // once the trade is reported.
  const testID = disabled ? 'btn-trade-report-disabled' : 'btn-trade-report';
  return isNewer ? (
    <Button
      type="light"
      size="large"
      backgroundColor="primaryB"
      paddingHorizontal="1x"
      titleProps={{ color: 'white', type: 'l3' }}
      {...{ title, disabled, onPress, testID }}
    />
  ) : (
    <VButton variant="primary" outline testID={testID} disabled={disabled} onClick={onPress}>
      {title}
    </VButton>
  );
}

/**
 * Used twice: between the error and the button on the page, and between the text and the input in
 * the popup.
 */
const styles = StyleSheet.create({ report: { gap: 12 } });
