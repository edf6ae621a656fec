/*
 * Sends a reminder to one applicant and shows in its title how far that has come.
 */
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { useApplicationCommand } from './useApplicationCommand';

/** After a failure it can be pressed again. */
export function RemindApplicantButton({ applicationId }: { applicationId: number }) {
  const { run, button, isReminded } = useApplicationCommand(applicationId, 'remind');
  const title = translate(button.loading ? 'submitting' : isReminded ? 'reminded' : 'remind');
  // The order counts: disabled has to follow the spread, or it would be overwritten and lose
  // isReminded.
  return <Button size="small" title={title} {...button} disabled={button.disabled || isReminded} onPress={run} />;
}
