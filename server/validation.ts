import createFactory from '@fastify/ajv-compiler'

const createCompiler = createFactory()

type Factory = typeof createCompiler

/** In paths and queries everything is text, to be read as what it stands for; bodies have types. */
export const buildValidator: Factory = (schemas, options) => {
  const reading = createCompiler(schemas, options)
  const strict = createCompiler(schemas, {
    ...options,
    customOptions: { ...options?.customOptions, coerceTypes: false },
  } as typeof options)
  return (route) => (route.httpPart === 'body' ? strict(route) : reading(route))
}
