import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { STATUS } from '../../constants';
import { selectProjectStatus } from '../../store/projectSlice';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';

/** Why nothing is sold any more; nothing while the sale goes on. */
export function useSaleWord() {
  const t = useArtuvoTranslate();
  const status = useSelector(selectProjectStatus);
  if (status === STATUS.CLOSED) return translate('closed');
  return status === STATUS.SOLD_OUT ? t('project.presale.sold-out') : undefined;
}
