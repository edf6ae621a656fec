/**
 * Messages for failures, worded so that they fit any page.
 */
export const core = {
  other_internal_server_error: 'Something went wrong on our side. Please try again.',
  fetching_data_error: 'This could not be loaded. Please try again.',
};
