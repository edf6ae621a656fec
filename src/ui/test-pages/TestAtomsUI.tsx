import { Container } from '../base/Container';
import { Box } from '../kit/Box';
import { OTPInput } from '../kit/OTPInput';

/** Test builds only: the field for one-time codes, alone. */
const TestAtomsUI = () => (
  <Container>
    <Box padding="2x">
      <OTPInput />
    </Box>
  </Container>
);

export default TestAtomsUI;
