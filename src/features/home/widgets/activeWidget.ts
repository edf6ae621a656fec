import { reportError } from '@/core/analytics';
import { serverNow } from '@/core/clock';
import { translate } from '@/i18n';
import type { ProductWidgetData, ProductWidgetId, ProductWidgetItem, Weekday } from './records';

const WEEKDAYS: Weekday[] = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];

/** What the schedule advertises now; nothing between its slots, or when the operator wrote something unreadable. */
export function getActiveProductWidget({ content, schedule }: Partial<ProductWidgetData>): ProductWidgetItem | null {
  // The day is the reader's own, the hours are those of UTC: that is how the schedule is written.
  const today = schedule?.schedule?.[WEEKDAYS[new Date(serverNow()).getDay()] as Weekday];
  if (!content || !today) return null;
  try {
    const identifier = slotAt(new Date(serverNow()).toISOString().slice(11, 19), JSON.parse(today));
    if (!identifier) return null;
    if (content.length === 0) return { identifier, ...ownWords(identifier) };
    return content.find(one => one.identifier === identifier) ?? { identifier };
  } catch (error) {
    reportError(error); // an advertisement less is no reason to bother anybody
    return null;
  }
}

/** Slots may overlap: the last one counts. At their very ends they don't. */
function slotAt(time: string, slots: Record<string, ProductWidgetId>) {
  const running = Object.keys(slots).filter(slot => {
    const [start, end] = slot.split('-');
    return `${start}:00` < time && time < `${end}:00`;
  });
  return slots[running.at(-1) ?? ''];
}

export const ownWords = (identifier: ProductWidgetId) => ({
  title: translate(`product_section_${identifier}_title`),
  sub_title: translate(`product_section_${identifier}_subtitle`),
});
