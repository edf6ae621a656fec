import { DocumentField } from './DocumentField';

/** For an ID that doesn't say when somebody was born. */
export const DobProof = () => <DocumentField type="dob_proof" />;
