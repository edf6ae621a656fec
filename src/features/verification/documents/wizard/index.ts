/** What the exchange knows of the user's documents, and what every page on which some are handed in shows of it. */
export { getUserDocument, setUserDocument } from './actions';
export { documentWizardFeature } from './feature';
export { RejectedReasonsAlert } from './RejectedReasonsAlert';
export type { UserDocumentAnswer } from './records';
export { handleGetUserDocument, watchAccountVerifyDocumentWizard } from './routine';
export { StatusSummaryPage } from './StatusSummaryPage';
export { verifyDocumentWizard } from './slice';
export { useUserDocument } from './useUserDocument';
export { withBannedWarningPage } from './withBannedWarningPage';
