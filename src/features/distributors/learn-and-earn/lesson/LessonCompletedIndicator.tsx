/*
 * A light green lozenge with the translated word for a completed lesson.
 */
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';

export const LessonCompletedIndicator = () => <Lozenge variant="success-light">{translate('complete')}</Lozenge>;
