import { DocumentField } from './DocumentField';

/** For an ID that doesn't say when somebody was born. */
export const DobProof = ({ isChecked }: { isChecked: boolean }) => (
  <DocumentField type="dob_proof" isChecked={isChecked} />
);
