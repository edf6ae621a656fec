import { Container } from '@/ui/base/Container';
import { Box } from '@/ui/kit/Box';
import { OTPInput } from '@/ui/kit/OTPInput';

/** Test builds only: the field for one-time codes, alone. */
const TestAtomsUI = () => (
  <Container>
    <Box padding="2x">
      <OTPInput />
    </Box>
  </Container>
);

export default TestAtomsUI;
