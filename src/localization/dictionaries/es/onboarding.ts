/**
 * Supplies the Spanish text for signing in, registering and setting up a profile, split into two
 * plain objects that hold strings and no logic. Double-brace slots such as {{username}} are filled
 * at lookup, so a slot name has to match what the caller passes: sign_up_with given "Google" reads
 * "Entrar con Google". by_signing_up_you_agree_to_our stops at "nuestros" and needs a masculine
 * plural noun placed right after it. The carousel slides are keyed '1' to '4', each pairing a
 * title with a description, and JavaScript enumerates such integer-like keys in ascending order
 * wherever they stand in the literal.
 */
export const auth = {
  auth_apple_failed: 'No se ha podido iniciar sesión con Apple. Vuelve a intentarlo.',
  auth_complete_registration_subtitle: 'Elige cómo iniciar sesión para completar el registro',
  auth_error_title: 'Error de autenticación',
  auth_google_failed: 'No se ha podido iniciar sesión con Google. Vuelve a intentarlo.',
  by_signing_up_you_agree_to_our: 'Al registrarte aceptas nuestros',
  carousel: {
    '1': {
      description:
        'Crea tu plan semana a semana, con series, reps, tempo y descanso para cada ejercicio. Trenvo te dice qué toca para que tú solo levantes.',
      title: 'Planifica cada semana de entreno',
    },
    '2': {
      description:
        'Trenvo convierte cada entreno en gráficas claras de volumen, récords y medidas. Siempre sabrás qué funciona y cuándo apretar.',
      title: 'Mira crecer tu progreso',
    },
    '3': {
      description:
        'Registra tus series en segundos con tus resultados anteriores a la vista. Trenvo te sugiere el peso, mide tu descanso y celebra cada récord.',
      title: 'Levanta con más confianza',
    },
    '4': {
      description:
        'Trenvo guarda tus entrenos, rutinas y planes en un solo lugar, incluso sin conexión. Entra, empieza un entreno y apunta hoy tu primera serie.',
      title: 'Empieza hoy tu diario',
    },
  },
  have_an_account: '¿Ya tienes cuenta?',
  hero_v3: 'El diario de quienes entrenan en serio.',
  hi: '¡Hola, {{username}}!',
  login: 'Iniciar sesión',
  sign_up_with: 'Entrar con {{provider}}',
  try_for_free: 'Pruébalo gratis',
  user_not_found: {
    create_account: 'Crear cuenta',
    description: 'No hay ninguna cuenta con este correo. ¿Quieres crear una?',
    title: 'Cuenta no encontrada',
  },
}

/**
 * These strings mix questions ("¿Cuánto pesas?") with instructions ("Elige tu sexo"), all in the
 * informal "tú" form, which new entries should keep so that consecutive steps sound alike.
 * enter_your_full_name asks for a username, and nickname_min_characters_message speaks of that
 * same username, so the two need to change together. The minimum length comes in through
 * {{count}}: 3 gives "al menos 3 caracteres". The noun is fixed in the plural, which suits
 * minimums above one.
 */
export const onboarding = {
  apple_health_permission_message:
    'Permite el acceso a Salud de Apple para mantener tu peso al día.',
  enter_your_full_name: 'Elige un nombre de usuario',
  nickname_min_characters_message: 'Tu nombre de usuario necesita al menos {{count}} caracteres.',
  press_to_start: 'Pulsa para empezar',
  select_account_type: 'Elige el tipo de cuenta',
  select_operating_mode: 'Elige cómo trabajas',
  select_your_gender: 'Elige tu sexo',
  set_date_of_birth: 'Indica tu fecha de nacimiento',
  swipe_up_to_learn_more: 'Desliza hacia arriba para saber más',
  welcome: 'Te damos la bienvenida',
  what_is_your_date_of_birth: '¿Cuándo naciste?',
  what_is_your_target_weight: '¿Cuál es tu peso objetivo?',
  what_is_your_weight: '¿Cuánto pesas?',
  what_services_you_provide: '¿Qué servicios ofreces?',
  what_workout_type_do_you_prefer: '¿Qué tipo de entreno prefieres?',
  whats_your_advancement_level: '¿Cuál es tu nivel?',
  whats_your_current_gym_goal: '¿Cuál es tu objetivo en el gimnasio?',
  your_journey_begins_now: 'Tu camino empieza ahora',
}
