/*
 * Holds the Spanish rules for using the API and shows them as a page. Each section is a list of
 * strings with the numbered heading first and its paragraphs after it. The one export hands the
 * whole list to LongText.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * The last section names two other policies by title, so renaming either of them means changing
 * this text too.
 */
const sections: Section[] = [
  [
    '1. Para qué sirve la API',
    'Con una clave de API, tus propios programas pueden leer tu cuenta, publicar anuncios y operar por ti. Todo lo que un programa hace con tu clave cuenta como hecho por ti.',
  ],
  [
    '2. Tu clave',
    'No dejes la clave en código que otros puedan leer. Dale a cada programa su propia clave y revoca las que ya no uses. Una clave puede hacer todo lo que tú puedes hacer.',
    'Si es posible que una clave se haya filtrado, revócala de inmediato en Ajustes.',
  ],
  [
    '3. Uso razonable',
    'Respeta los límites que indica la documentación. Los programas que envían demasiadas solicitudes se vuelven más lentos, y se bloquean si continúan.',
  ],
  [
    '4. Lo que no está permitido',
    'No puedes usar la API para copiar datos de otras personas, para mover los precios con órdenes que no piensas ejecutar, para evadir verificaciones de identidad o límites, ni para vender el acceso a tu clave.',
  ],
  [
    '5. Cambios e interrupciones',
    'La API puede cambiar. Cuando sea posible, te avisaremos con anticipación de los cambios que puedan afectar a tus programas. La API también puede dejar de funcionar por mantenimiento, y tus programas tienen que estar preparados para eso.',
  ],
  [
    '6. Otras condiciones',
    'Los Términos de servicio y la Política de operaciones P2P se aplican a todo lo que se hace a través de la API.',
  ],
];

/**
 * A JSX tag that starts with a lowercase letter is read as a plain HTML element, so this can't be
 * written as a tag under its own name. Call it, or give it a capitalised alias first.
 */
export const api_terms_of_service = () => <LongText sections={sections} />;
