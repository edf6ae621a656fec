/*
 * Tells users in Spanish which personal data is collected, why, who sees it, and how long it is
 * kept. The text is plain data, built once when the module loads, and the exported component
 * passes it on to LongText. The array itself stays private to the module, so other code reaches
 * the text through the component.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * These sentences are promises about how the service behaves. Section 3 lists what everyone can
 * see on a profile, so showing a new profile field means adding it there. Section 5 keeps payment
 * and identity records after an account is closed, which the money laundering policy also says;
 * change the two together.
 */
const sections: Section[] = [
  [
    '1. Qué recopilamos',
    'Lo que tú nos das: tu correo electrónico, nombre de usuario, número de teléfono, documentos de identidad, cuentas de pago y lo que escribes en los chats y a soporte.',
    'Lo que surge al usar Vantorix: tus operaciones, depósitos y retiros, los dispositivos y direcciones IP desde los que inicias sesión y los errores de la app.',
  ],
  [
    '2. Para qué lo necesitamos',
    'Para manejar tu cuenta y tus operaciones, cuidar tu dinero, detectar fraudes, resolver disputas, ayudarte y cumplir lo que la ley exige a una plataforma como esta.',
    'Solo te enviamos noticias y ofertas especiales si aceptaste recibirlas. Para dejar de recibirlas, usa el enlace de cualquiera de esos correos.',
  ],
  [
    '3. Quién lo ve',
    'Todos pueden ver tu perfil: tu nombre de usuario, el nombre que hayas añadido, tu país, desde cuándo tienes tu cuenta, si estás en línea, tus opiniones, cuántas operaciones has completado, con cuántas personas y con qué rapidez, y si tu número de teléfono, tu identidad y tu cuenta bancaria están verificados. También ven cuánto has operado, salvo que lo ocultes.',
    'La persona con la que operas también ve lo que escribes y los datos de pago que necesita la operación.',
    'Las empresas que trabajan para nosotros, como las que revisan documentos o entregan mensajes, reciben solo lo que necesitan para su trabajo. Las autoridades reciben datos cuando la ley lo exige. No vendemos tus datos.',
  ],
  [
    '4. Cómo lo protegemos',
    'Tus datos viajan cifrados hasta nosotros. Los documentos y las cuentas de pago también se guardan cifrados, y solo pueden abrirlos las personas que los necesitan para su trabajo.',
  ],
  [
    '5. Cuánto tiempo lo guardamos',
    'Mientras tengas una cuenta, y después durante el tiempo que la ley nos obligue a conservar los registros de pagos y verificaciones de identidad. Luego los eliminamos.',
  ],
  [
    '6. Tus derechos',
    'Puedes ver y corregir tus datos en Ajustes. Escribe a soporte si quieres una copia o si quieres que eliminemos algo que no estamos obligados a conservar.',
  ],
  [
    '7. Cookies',
    'El sitio web guarda un pequeño archivo en tu navegador para mantener tu sesión abierta y recordar tu idioma. Solo usamos archivos que cuentan visitas cuando tú o la ley lo permiten.',
  ],
  ['8. Menores de edad', 'Vantorix es para personas adultas. Cerramos las cuentas de menores y eliminamos sus datos.'],
];

/**
 * Takes no props and uses no hooks, so it can be called as a plain function as well as rendered.
 */
export const privacy_policy = () => <LongText sections={sections} />;
