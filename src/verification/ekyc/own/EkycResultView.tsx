/*
 * Fits the status summary page to the flow's size, and passes nextStep as false to hide the footer
 * button, or as undefined, as if it had not been given.
 */
import { View } from 'react-native';
import { StatusSummaryPage } from '../../documents/wizard';
import { useFlowSize } from './EkycAbsoluteView';

interface Props {
  docStatus?: string;
  onRetry?(): void;
  needHideFooterButton: boolean;
}

export const EkycResultView = ({ docStatus, onRetry, needHideFooterButton }: Props) => (
  <View style={useFlowSize()}>
    <StatusSummaryPage status={docStatus} onRetry={onRetry} nextStep={needHideFooterButton ? false : undefined} />
  </View>
);
