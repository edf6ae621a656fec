import { translate } from '@/i18n';
import { FormFrame } from '@/ui/shared/FormFrame';

interface Props {
  feedbackUrl: string;
  onSent(): void;
}

/** The form in which somebody says what they think of a course. */
export const FeedbackWebview = ({ feedbackUrl, onSent }: Props) => (
  <FormFrame address={feedbackUrl} title={translate('course_feedback')} height={300} onSent={onSent} />
);
