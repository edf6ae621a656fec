import type { Section } from '@/ui/markup/LongText';

/** On its own, so that a server can read it too. */
export const amlText: Section[] = [
  [
    '1. Nuestro objetivo',
    'El dinero robado, los sobornos, las ganancias de cualquier otro delito y el dinero destinado al terrorismo no tienen lugar en Vantorix. Esta política explica cómo los dejamos fuera.',
  ],
  [
    '2. Conocemos a nuestros clientes',
    'Todos verifican su identidad antes de operar con otra persona: nombre, fecha de nacimiento, un documento oficial y una foto de su rostro. Sin eso, hay límites para lo que pueden comprarnos o vendernos. Las empresas también indican quiénes son sus dueños.',
    'Comparamos a los clientes con las listas oficiales de sanciones y revisamos con más atención a quienes ocupan altos cargos públicos.',
  ],
  [
    '3. Vigilamos los pagos',
    'Nuestros sistemas detectan montos inusuales, muchos pagos pequeños seguidos, cuentas usadas por más de una persona y criptos relacionadas con delitos conocidos. Después, nuestro equipo revisa lo que encuentran los sistemas.',
    'Podemos preguntar de dónde viene el dinero y retener un pago mientras esperamos tu respuesta. Si no la recibimos, rechazamos el pago.',
  ],
  [
    '4. Límites',
    'Cuánto puedes operar, depositar y retirar depende de tu nivel de verificación. Encuentras tus límites en la app.',
  ],
  [
    '5. Denunciamos los delitos',
    'Si sospechamos de un delito, lo denunciamos a las autoridades. La ley no nos permite avisar a la persona involucrada.',
  ],
  [
    '6. Guardamos registros',
    'Guardamos los registros de las verificaciones de identidad y de los pagos durante el tiempo que exige la ley, incluso después de cerrarse una cuenta.',
  ],
  [
    '7. Nuestro personal',
    'Todas las personas que trabajan con clientes o pagos reciben capacitación sobre esto cada año. La persona a cargo de esta política responde directamente a la dirección y puede detener cualquier pago.',
  ],
];
