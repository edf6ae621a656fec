/*
 * Puts the shared status page into the flow's grey frame, and passes the wish for a hidden footer
 * button on as isEmbedded.
 */
import { StatusSummaryPage } from '../../documents/wizard';
import { FlowFrame } from './FlowFrame';

interface Props {
  docStatus?: string;
  onRetry?(): void;
  needHideFooterButton: boolean;
}

export const EkycResultView = ({ docStatus, onRetry, needHideFooterButton }: Props) => (
  <FlowFrame color="gray50">
    <StatusSummaryPage status={docStatus} onRetry={onRetry} isEmbedded={needHideFooterButton} />
  </FlowFrame>
);
