import createFactory from '@fastify/ajv-compiler'

const createCompiler = createFactory()

type Factory = typeof createCompiler

/** In paths and queries everything is text, to be read as what it stands for; bodies have types. */
export const buildValidator: Factory = (schemas, options) => {
  const compilerWith = (change: object) =>
    createCompiler(schemas, {
      ...options,
      customOptions: { ...options?.customOptions, ...change },
    } as typeof options)
  // Ajv 8.20 looks for infinite numbers before it reads the text, and holds "Infinity" to no bounds.
  const reading = compilerWith({ strictNumbers: false })
  const strict = compilerWith({ coerceTypes: false })
  return (route) => (route.httpPart === 'body' ? strict(route) : reading(route))
}
