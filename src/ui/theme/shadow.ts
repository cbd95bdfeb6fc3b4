import { setOpacity } from './colorMath'

/** The shadow of something lifted off its background: 1 is a key, 5 a card, 10 a sheet. */
export function shadow(elevation: number, opacity = 0.12, color = 'black') {
  return {
    shadowColor: color,
    shadowOffset: { width: 0, height: elevation / 2 },
    shadowOpacity: opacity,
    shadowRadius: elevation * 1.5,
    elevation,
  }
}

/** For bare text: in a browser `shadow` would fall from the box around it. */
export function textShadow(elevation: number, opacity = 0.35, color = 'black') {
  return {
    textShadowColor: setOpacity(color, opacity),
    textShadowOffset: { width: 0, height: elevation / 10 },
    textShadowRadius: elevation,
  }
}
