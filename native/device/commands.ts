/** What the app has told native views to do, such as "focus". None of them is here to do it. */
export const commands: string[] = []

export const noteCommands = ({ supportedCommands }: { supportedCommands: string[] }) =>
  Object.fromEntries(supportedCommands.map((name) => [name, () => void commands.push(name)]))
