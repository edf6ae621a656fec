import type { ReactNode } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import { getUserDocument, StatusSummaryPage, verifyDocumentWizard } from '../../documents/wizard';
import { isUnfinished } from '../../isUnfinished';

interface RoadProps {
  status?: string;
  /** The page around it goes on by itself. */
  isEmbedded: boolean;
  children: ReactNode;
}

const Road = withSimpleLoading(({ status, isEmbedded, children }: RoadProps) =>
  isUnfinished(status) ? children : <StatusSummaryPage status={status} isEmbedded={isEmbedded} />,
);

/** A check that is made elsewhere; once the documents are there, how they stand. */
export function ProviderRoad({ isEmbedded, children }: Pick<RoadProps, 'isEmbedded' | 'children'>) {
  const dispatch = useDispatch();
  const { userDocument, error } = useSelector(verifyDocumentWizard.select);
  // What is known stays while it is asked for anew: somebody may be in the middle of a check.
  return (
    <Road
      loaded={userDocument}
      error={!userDocument && error && translate('fetching_data_error')}
      onReload={() => void dispatch(getUserDocument())}
      status={userDocument?.doc_status}
      isEmbedded={isEmbedded}
    >
      {children}
    </Road>
  );
}
