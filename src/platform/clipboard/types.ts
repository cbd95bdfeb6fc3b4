export interface Clipboard {
  /**
   * False: refused. Call it right at a press, if need be with a text that is still to come: later on
   * a browser may refuse (WebKitGTK 2.50). Rejects only if the text does.
   */
  setText(text: string | Promise<string>): Promise<boolean>
}
