import { translate } from '@/i18n';
import { Lozenge, type LozengeProps } from '@/ui/classic/Lozenge';
import type { ArtuvoProjectRecord, ProjectStatus } from '../records';
import type { NftText } from '../translator/keys';
import { useArtuvoTranslate } from '../translator/useArtuvoTranslate';
import { UntilRelease } from './UntilRelease';

const LOOKS: Record<Exclude<ProjectStatus, 'coming_soon'>, [text: NftText, variant: LozengeProps['variant']]> = {
  ongoing: ['project.market.bid-component.ongoing', 'primary-light'],
  sold_out: ['project.presale.sold-out', 'gray-light'],
  closed: ['projects.closed', 'gray-light'],
};

/** How a project's sale stands. */
export function SaleState({ project }: { project: ArtuvoProjectRecord }) {
  const t = useArtuvoTranslate();
  if (project.status === 'coming_soon')
    return (
      <>
        <Lozenge variant="warning-light">{translate('artuvo_coming_soon_title')}</Lozenge>
        <UntilRelease project={project} />
      </>
    );
  const [text, variant] = LOOKS[project.status];
  return <Lozenge variant={variant}>{t(text)}</Lozenge>;
}
