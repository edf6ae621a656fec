/*
 * Joins the code dialog to the state of the setting change. The typed code goes out with the
 * setting's name and wanted value, and the slice gives back whether it is under way, refused or
 * not possible now.
 */
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { confirmChangeSetting, type SettingChange } from './actions';
import { CodeDialog } from './CodeDialog';
import { askOtpSettingChanges } from './slice';

interface Props extends Omit<SettingChange, 'authyCode'> {
  /** What will be different, in a sentence. */
  explanation: string;
  /**
   * After a successful change nobody has to press anything: useOtpSwitch sees confirmed and stops
   * drawing the dialog.
   */
  onClose: () => void;
}

/** Asks for a code before a setting changes. */
export function AskOtpSettingChanges({ toggleValue, name, explanation, onClose }: Props) {
  const dispatch = useDispatch();
  const { confirming, wrongAuthyCode, isSettingChangeForbidden } = useSelector(askOtpSettingChanges.select);
  return (
    <CodeDialog
      title={translate('change_setting')}
      explanation={`${explanation}\n${translate('money_stops_then')}`}
      loading={confirming}
      wrongCode={wrongAuthyCode}
      refusal={isSettingChangeForbidden ? translate('change_setting_delayed') : undefined}
      onSend={authyCode => dispatch(confirmChangeSetting({ toggleValue, name, authyCode }))}
      onClose={onClose}
    />
  );
}
