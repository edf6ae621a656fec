/** Settings that change only with a fresh code: the dialog that asks for it, and the switch that opens it. */
export { AskOtpSettingChanges } from './AskOtpSettingChanges';
export { askOtpFeature } from './feature';
export { TrustedWithdrawalOtpRequiredToggle } from './TrustedWithdrawalOtpRequiredToggle';
export { useOtpSwitch } from './useOtpSwitch';
