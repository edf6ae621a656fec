/*
 * Checks the fields of a mission offer one after another and refuses at the first that won't do.
 * What passes comes back as a new object with a fixed set of fields, so anything else that was
 * sent is dropped. The caller passes in the time that the deadline is measured against.
 */
import type { MissionCategory, MissionOfferFields } from '@/features/missions/records';
import { refuse } from '../../core/refuse';
import { countries } from '../../environment/countries';
import { amountOf } from '../../swap/coins';

const categories: MissionCategory[] = ['share', 'post', 'video', 'view', 'article', 'experience'];
/** In USDT. */
const LEAST_PRICE = 0.01;
/**
 * Takes '3' as well as 3, but not 0, 2.5 or a word, which Number turns into NaN.
 */
const isCount = (value: unknown) => Number.isInteger(Number(value)) && Number(value) >= 1;

/** What somebody wants to offer, or why that can't be. */
export function checked(fields: MissionOfferFields, now: number): MissionOfferFields {
  const { title, price, total_slots, work_submission_in_hour, expired_at, category, country_codes = [] } = fields;
  if (!title?.trim()) refuse('Give your mission a title.', 'Hãy đặt tiêu đề cho nhiệm vụ.');
  // Turned round so that NaN, from a missing or unreadable price, is refused too: 'price <
  // LEAST_PRICE' would be false for it and let it pass.
  if (!(Number(price) >= LEAST_PRICE)) refuse('Enter at least 0.01 USDT.', 'Hãy nhập ít nhất 0.01 USDT.');
  if (!isCount(total_slots)) refuse('At least one person has to do it.', 'Cần ít nhất một người thực hiện.');
  if (!isCount(work_submission_in_hour)) refuse('Give people an hour or more.', 'Hãy cho người làm ít nhất một giờ.');
  if (Number(work_submission_in_hour) > 8760) refuse('Give people a year at most.', 'Hãy cho tối đa một năm.');
  // An unreadable date gives NaN and is refused in the same way.
  if (!(Date.parse(expired_at) > now)) refuse('Choose a deadline in the future.', 'Hãy chọn hạn trong tương lai.');
  // hasOwn doesn't count inherited names such as 'toString' as countries. An empty list passes,
  // and so does a missing one, which became an empty list above.
  if (
    !Array.isArray(country_codes) ||
    !country_codes.every(code => typeof code === 'string' && Object.hasOwn(countries, code))
  )
    refuse('Choose the countries from the list.', 'Hãy chọn quốc gia trong danh sách.');
  if (!categories.includes(category)) refuse('Choose a category.', 'Hãy chọn danh mục.');
  return {
    title: title.trim(),
    price: amountOf(price, 'usdt').toFixed(),
    description: fields.description ?? '',
    requirements: fields.requirements ?? '',
    total_slots: Number(total_slots),
    work_submission_in_hour: Number(work_submission_in_hour),
    country_codes,
    application_required: fields.application_required === true,
    expired_at: new Date(expired_at).toISOString(),
    category,
  };
}
