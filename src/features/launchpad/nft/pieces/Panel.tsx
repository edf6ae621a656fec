import type { ReactNode } from 'react';
import { Box } from '@/ui/kit/Box';

/** A white box with a line around it. */
export const Panel = ({ testID, children }: { testID?: string; children: ReactNode }) => (
  <Box testID={testID} padding="4x" backgroundColor="white" borderColor="gray200" style={{ gap: 12 }}>
    {children}
  </Box>
);
