/*
 * Holds the Vietnamese messages for a server error and for data that did not load, both asking the
 * reader to try again.
 */
import type { core as english } from '../en/core';
import type { Translated } from '../table';

export const core: Translated<typeof english> = {
  other_internal_server_error: 'Hệ thống đang gặp sự cố. Bạn vui lòng thử lại.',
  fetching_data_error: 'Chưa tải được dữ liệu. Bạn vui lòng thử lại.',
};
