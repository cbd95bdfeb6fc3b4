export interface Clipboard {
  /**
   * False: refused. Call it right at a press, if need be with a text that is still to come: later on
   * a browser may refuse. Rejects only if the text does.
   */
  setText(text: string | Promise<string>): Promise<boolean>
}
