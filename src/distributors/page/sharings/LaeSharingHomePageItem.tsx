/*
 * Sets one sharing in a white, padded box; the look of the words is left to SharingWords.
 */
import { Box } from '@/ui/kit/Box';
import { SharingWords } from '../../learn-and-earn/sharings';
import type { LaeSharing } from '../../learn-and-earn/sharings/records';

export const LaeSharingHomePageItem = ({ laeSharing }: { laeSharing: LaeSharing }) => (
  <Box padding="4x" backgroundColor="white">
    <SharingWords sharing={laeSharing} />
  </Box>
);
