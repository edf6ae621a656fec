/** What changes only with a fresh code: the dialog that asks for it, and the switch that opens it. */
export { CodeDialog } from './CodeDialog';
export { askOtpFeature } from './feature';
export { OtpSwitchSetting } from './OtpSwitchSetting';
export { TrustedWithdrawalOtpRequiredToggle } from './TrustedWithdrawalOtpRequiredToggle';
