import { translate } from '@/i18n';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { VImage } from '@/ui/classic/VImage';
import { VText } from '@/ui/kit/VText';

const PICTURES = {
  id: { good: 'good_picture', blurred: 'id_blurred', covered: 'id_covered', glare: 'id_glare' },
  face: {
    good: 'good_picture',
    'wearing-accessories': 'face_wearing_accessories',
    blurred: 'face_blurred',
    'id-captured': 'face_id_captured',
  },
} as const;

/** A good picture, and what often goes wrong. */
export function UploadIllustration({ documentType }: { documentType: 'id' | 'face' }) {
  const pictures = Object.entries(PICTURES[documentType]);
  return (
    <Row>
      {pictures.map(([picture, caption]) => (
        <Col key={picture} xs={12 / pictures.length}>
          <VImage src={`/verify/upload-illustrations/${documentType}/${picture}.png`} alt="" />
          <VText type="l5" bold align="center">
            {translate(caption)}
          </VText>
        </Col>
      ))}
    </Row>
  );
}
