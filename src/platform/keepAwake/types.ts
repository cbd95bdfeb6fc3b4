/** False: refused. */
export interface KeepAwake {
  /**
   * Also false if `deactivate` was called before the system had answered.
   */
  activate(): Promise<boolean>
  deactivate(): Promise<boolean>
}
