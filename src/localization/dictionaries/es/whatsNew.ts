/**
 * Stores the Spanish release notes as numbered pairs, where 1_title belongs with 1_description.
 * The two top groups differ in shape: '3' is an object keyed '1' to '13', while '4' is an array
 * counted from zero. So changelog['3']['6']['4_title'] is "Indicador de carga", and
 * changelog['4'][1]['1_title'] is "Generador de mesociclos". Inserting an array entry anywhere but
 * the end shifts the later indexes. Integer-like keys enumerate numerically, so '10' follows '9'.
 * Keep pair numbers contiguous and both halves present. Limits such as five bands or four columns
 * are plain prose and must be updated by hand.
 */
export const whats_new = {
  changelog: {
    '3': {
      '1': {
        '1_description':
          'Añade tus bandas con su color y resistencia y elígelas al registrar una serie. Puedes combinar hasta cinco.',
        '1_title': 'Bandas elásticas',
        '2_description':
          'Indica el peso que quieres levantar y mira qué discos van a cada lado. También puedes indicar qué discos hay en tu gimnasio.',
        '2_title': 'Cargar la barra',
        '3_description':
          'Elige cuándo quieres que te recordemos actualizar tu peso y tus medidas: cada día, cada semana o cada mes.',
        '3_title': 'Recordatorios',
      },
      '2': {
        '1_description':
          'Une ejercicios en una superserie y regístralos ronda a ronda. Puedes cambiar su orden cuando quieras.',
        '1_title': 'Superseries',
        '2_description':
          'Marca una serie como calentamiento o dropset. Las de calentamiento llevan su propia letra, para que cuentes bien las efectivas.',
        '2_title': 'Tipos de serie',
        '3_description':
          'El temporizador de descanso ahora marca con sonido los últimos 3 segundos, para que puedas soltar el móvil entre series.',
        '3_title': 'Sonido del temporizador',
        '4_description':
          'Apunta la posición del asiento, el agarre o lo que quieras recordar. Tus notas aparecen bajo el ejercicio.',
        '4_title': 'Notas de ejercicios',
      },
      '3': {
        '1_description':
          'Guarda tus rutinas en carpetas y muévelas cuando cambie tu entrenamiento. Las que no tienen carpeta quedan al principio de la lista.',
        '1_title': 'Carpetas de rutinas',
        '2_description':
          'Mantén pulsado el icono de la app para empezar una rutina, añadir tu peso o abrir una calculadora.',
        '2_title': 'Atajos en la pantalla de inicio',
      },
      '4': {
        '1_description':
          'Exporta los entrenos de cualquier periodo a un archivo CSV y ábrelo en tu hoja de cálculo. Lo encontrarás en los ajustes.',
        '1_title': 'Exportar a CSV',
      },
      '5': {
        '1_description':
          'Registra lo dura que fue una serie con RIR o RPE. Elige la escala en los ajustes del entreno y, si quieres, muéstrala con emojis.',
        '1_title': 'RIR y RPE',
        '2_description':
          'Indica tu última serie y mira cuánto puedes levantar con otras repeticiones y otro esfuerzo.',
        '2_title': 'Calculadora de RIR/RPE',
      },
      '6': {
        '1_description':
          'Planifica con semanas de antelación y ten siempre claro qué entreno toca. Sigue tu propio plan o elige uno ya hecho.',
        '1_title': 'Planes de entreno',
        '2_description':
          'Divide un plan en bloques y semanas. Duplica una semana, reordénala o mueve sus entrenos sin volver a escribirlo todo.',
        '2_title': 'Bloques y semanas',
        '3_description':
          'Cada vez que sigues un plan se guarda como una sesión con su propio progreso. Puedes abandonarla y reanudarla más tarde.',
        '3_title': 'Sesiones del plan',
        '4_description':
          'Define la intensidad del plan con RIR, RPE o un porcentaje de tu 1RM y deja que la app calcule el peso de cada serie.',
        '4_title': 'Indicador de carga',
        '5_description':
          'Planifica el tempo de cada serie y consúltalo durante el entreno. Activa su columna en los ajustes del entreno.',
        '5_title': 'Tempo',
      },
      '7': {
        '1_description':
          'Mira de un vistazo qué músculos has entrenado. A más volumen, más intenso es su color en la figura.',
        '1_title': 'Mapa muscular',
        '2_description':
          'Mide cintura, brazos, piernas y más, y observa cómo cambian. Oculta las medidas que no necesites.',
        '2_title': 'Medidas corporales',
        '3_description':
          'Abre el calendario del diario para ver qué días entrenaste y toca uno para abrir su entreno.',
        '3_title': 'Calendario de entrenos',
      },
      '8': {
        '1_description':
          'Muestra quién eres con una foto, una bio y enlaces a tus redes. Puedes hacer privado tu perfil cuando quieras.',
        '1_title': 'Perfil público',
        '2_description':
          'Sigue a tus amigos y mira sus últimos entrenos en tu feed, con ejercicios, volumen y récords.',
        '2_title': 'Feed',
        '3_description':
          'Anima a tus amigos con un me gusta o pregúntales por su entreno en un comentario.',
        '3_title': 'Comentarios y me gusta',
        '4_description':
          'Envía el enlace de tu perfil a quien quieras. También funciona para quien aún no usa la app.',
        '4_title': 'Comparte tu perfil',
        '5_description':
          'Comparte en cualquier app una imagen de los músculos que has entrenado, con el resumen del entreno.',
        '5_title': 'Comparte tu entreno',
        '6_description':
          'Los nuevos seguidores, comentarios e invitaciones se reúnen en una lista. Desliza para borrar lo que ya has visto o márcalo todo como leído.',
        '6_title': 'Lista de notificaciones',
        '7_description':
          'Decide quién ve tu perfil y qué novedades quieres recibir, todo en una pantalla.',
        '7_title': 'Ajustes de privacidad',
      },
      '9': {
        '1_description':
          'La app te sugiere el peso de la siguiente serie según tus resultados anteriores y tu RIR o RPE. Actívalo en los ajustes del entreno.',
        '1_title': 'Sugerencias de peso',
      },
      '10': {
        '1_description':
          'Mira el descanso y la siguiente serie en la pantalla de bloqueo del iPhone, sin desbloquearlo entre series.',
        '1_title': 'Temporizador en la pantalla de bloqueo',
      },
      '11': {
        '1_description':
          'Comprueba el peso máximo que puedes levantar una vez. Tu plan usa el resultado para calcular los pesos.',
        '1_title': 'Test de 1RM',
      },
      '12': {
        '1_description':
          'Trenvo ya habla once idiomas, entre ellos japonés, chino y árabe. Elige el tuyo en los ajustes.',
        '1_title': 'Más idiomas',
        '2_description':
          'Elige entre los nuevos temas claros y oscuros. La app cambia de uno a otro a la vez que tu móvil.',
        '2_title': 'Nuevos temas',
        '3_description':
          '¿Usas la app en otro idioma pero conoces los ejercicios en inglés? Muestra sus nombres en inglés desde los ajustes.',
        '3_title': 'Ejercicios en inglés',
        '4_description':
          '¿Máquina ocupada? Cambia el ejercicio por otro que trabaje los mismos músculos sin salir del entreno.',
        '4_title': 'Ejercicios alternativos',
      },
      '13': {
        '1_description':
          'Elige una métrica para cada ejercicio, como el 1RM o la diferencia de volumen, y mírala junto a cada serie.',
        '1_title': 'Métricas en el entreno',
        '2_description':
          'Decide qué columnas quieres ver en el entreno. Puedes mostrar hasta cuatro a la vez.',
        '2_title': 'Elige tus columnas',
        '3_description':
          'Compara hasta tres curvas en una gráfica, como 1RM, volumen y reps totales, y mira cuánto has avanzado.',
        '3_title': 'Gráficas de ejercicios',
        '4_description':
          'Cambia el peso con un toque en el teclado del entreno. Define tus saltos para barra, mancuernas y máquinas.',
        '4_title': 'Botones de más y menos',
        '5_description':
          'La pantalla puede seguir encendida mientras el entreno esté abierto. Actívalo en los ajustes del entreno.',
        '5_title': 'Pantalla siempre encendida',
      },
    },
    '4': [
      {
        '1_description':
          'Trenvo ya es también para entrenadores. Con una cuenta de entrenador puedes:\n• invitar a alumnos y seguir su progreso\n• asignar planes\n• registrar entrenos con tus alumnos',
        '1_title': 'Modo entrenador',
        '2_description':
          'Escribe a tus amigos, a tu entrenador o a tus alumnos desde la app. Verás cuándo han leído tu mensaje.',
        '2_title': 'Chats',
        '3_description':
          'Envía por chat un entreno, una rutina o un plan entero. La otra persona puede guardarlo y empezar al momento.',
        '3_title': 'Envía entrenos por chat',
        '4_description':
          'Abre el perfil de tu entrenador para ver los planes que te ha asignado. En los detalles de cada uno están sus notas.',
        '4_title': 'Planes de tu entrenador',
        '5_description':
          'Los entrenadores pueden guardar en un solo lugar las notas, lesiones y fechas de contacto y de pago de cada alumno.',
        '5_title': 'Notas de alumnos',
      },
      {
        '1_description':
          'Crea varias semanas de una vez. Elige cuántas semanas y días, añade tus ejercicios y el plan está listo.',
        '1_title': 'Generador de mesociclos',
        '2_description':
          'Guarda una semana como plantilla y cárgala al crear un plan nuevo. Se acabó escribir dos veces la misma semana.',
        '2_title': 'Plantillas de microciclo',
        '3_description':
          'Los entrenadores ya pueden guardar sus planes en carpetas y verlos en lista o en tarjetas.',
        '3_title': 'Carpetas de planes',
        '4_description':
          '¿Buscas entrenador? Encuéntralo en la app, mira sus servicios en su perfil y pídele que te entrene con un toque.',
        '4_title': 'Buscador de entrenadores',
        '5_description':
          'Deja que te encuentren nuevos alumnos. Haz público tu perfil en los ajustes de privacidad, añade tus servicios, tu modalidad y tu lugar de trabajo y aparecerás en el buscador.',
        '5_title': 'Buscador de entrenadores',
      },
      {
        '1_description':
          'La biblioteca de ejercicios estrena diseño. Agrúpalos por zona del cuerpo o tipo de carga y encuentra el que buscas en segundos.',
        '1_title': 'Nueva biblioteca de ejercicios',
        '2_description':
          'Toca un músculo en la figura para ver los ejercicios que lo trabajan. Puedes combinarlo con los filtros de zona y tipo de carga.',
        '2_title': 'Filtra por músculo',
        '3_description':
          'Ordena tus ejercicios de la A a la Z, en toda la biblioteca o dentro de cada grupo.',
        '3_title': 'Orden alfabético',
        '4_description': 'Ordena por popularidad para ver primero los ejercicios que más se hacen.',
        '4_title': 'Los más populares primero',
        '5_description':
          '¿Solo quieres ver tus ejercicios y los de nuestra biblioteca? Oculta los de otros usuarios con un interruptor.',
        '5_title': 'Ocultar ejercicios de otros usuarios',
      },
    ],
  },
  changelog_title: 'Historial de cambios',
  see_full_changelog: 'Ver todos los cambios',
  title: 'Novedades de {{app_name}}',
}
