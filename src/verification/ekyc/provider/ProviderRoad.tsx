import type { ReactNode } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import { getUserDocument, StatusSummaryPage, verifyDocumentWizard } from '../../documents/wizard';

/** With these there is something left to show to the provider. */
const UNFINISHED = ['empty', 'not_uploaded', 'uploading', 'rejected'];

interface RoadProps {
  status?: string;
  children: ReactNode;
}

const Road = withSimpleLoading(({ status = 'empty', children }: RoadProps) =>
  UNFINISHED.includes(status) ? children : <StatusSummaryPage status={status} />,
);

/** The check at a provider; once the documents are there, how they stand. */
export function ProviderRoad({ children }: { children: ReactNode }) {
  const dispatch = useDispatch();
  const { userDocument, error } = useSelector(verifyDocumentWizard.select);
  // What is known stays while it is asked for anew: somebody may be in the middle of a check.
  return (
    <Road
      loaded={userDocument}
      error={!userDocument && error && translate('exchange_not_reached')}
      onReload={() => void dispatch(getUserDocument())}
      status={userDocument?.doc_status}
    >
      {children}
    </Road>
  );
}
