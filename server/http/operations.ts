import { setTimeout } from 'node:timers/promises'
import type { FastifyError, FastifyInstance, FastifyReply, FastifyRequest } from 'fastify'
import { operations, schemas } from '#/api/generated/server/operations'
import { HELD_RECORDS } from '#/api/runtime/heldRecords'
import { type Route, WRITE_ATTEMPT, WRITE_KEY } from '#/api/runtime/route'
import { type Caller, readAccessToken } from '../areas/account/tokens'
import { handlers } from '../areas/handlers'
import { isWritten } from '../areas/notifications/texts'
import { findAccount, saveAccount } from '../context/account'
import { type Context, createContext, finish, type Services } from '../context/context'
import { publicUrlFor } from '../context/publicUrl'
import { StoredList } from '../sync/storedList'
import { Refusal } from '../utils/refusal'
import { LatestAnswers } from './latestAnswers'
import { OpenRequests } from './openRequests'

type Handler = (args: object, context: Context) => unknown

declare module 'fastify' {
  interface FastifyRequest {
    caller?: Caller
  }
}

/** No transaction stays open while something is awaited: async handlers make their own. */
const AsyncFunction = (async () => {}).constructor

/** Serves every operation of the contract, each in one transaction. */
export function serveOperations(app: FastifyInstance, services: Services) {
  const { database } = services
  const latest = new LatestAnswers()
  const { maxImageBytes, maxJsonBytes } = services.settings
  const openRequests = new OpenRequests(Math.max(maxImageBytes, maxJsonBytes))
  for (const schema of schemas) app.addSchema(schema)
  app.decorateRequest('caller', undefined)

  for (const name of Object.keys(operations) as (keyof typeof operations)[]) {
    const route: Route = operations[name]
    // The schemas have checked that the arguments are the handler's own.
    const handle = handlers[name] as Handler
    app.route({
      method: route.method,
      url: route.path,
      schema: route.schema,
      bodyLimit: route.megabytes && Math.min(route.megabytes * 2 ** 20, maxJsonBytes),
      async onRequest(request, reply) {
        // Neither a browser nor a proxy keeps what only its reader may see.
        reply.header('cache-control', 'no-store')
        request.caller = await readAccessToken(services, request.headers.authorization)
        if (request.caller) openRequests.add(request.caller.userId, request, reply)
        else if (route.token === 'required') throw new Refusal('unauthorized')
      },
      // To read a long body takes long enough: others get their turn before the rest.
      async preValidation({ headers }) {
        if (Number(headers['content-length']) > 2 ** 20) await setTimeout(10)
      },
      async handler(request, reply) {
        const args = await readArguments(route, request)
        const account = request.caller && findCaller(services, request)
        if (route.token === 'required' && !account) throw new Refusal('unauthorized')
        const key = keyOf(route, request)
        const attempt = Number(request.headers[WRITE_ATTEMPT])
        const isEdit = request.method === 'PUT'
        // An edit to the same values counts again: another device may have changed them in between.
        const content = isEdit ? attempt : request.body
        const write =
          account && key ? { key: `${account.id} ${name} ${key}`, attempt, content } : undefined
        const known = write ? latest.find(write) : undefined
        if (known !== undefined) return send(reply, route, known)
        const publicUrl = publicUrlFor(request, services.settings)
        // All edits of a record bear one key, and what they add has ids of its own.
        const formKey = isEdit ? undefined : key
        const { loginId } = request.caller ?? {}
        const unfinished: Iterator<unknown>[] = []
        const origin = { key: formKey, loginId, unfinished }
        const work = () => handle(args, createContext({ ...services, publicUrl }, account, origin))
        const answer = handle instanceof AsyncFunction ? await work() : database.transaction(work)
        const takeTurn = () => openRequests.takeTurn(account!.id)
        if (answer instanceof StoredList) {
          await finish(services, unfinished, takeTurn)
          const held = request.headers[HELD_RECORDS]?.toString()
          return reply.type(contentTypes.json).send(answer.stream(takeTurn, held))
        }
        const text = print(route, answer)
        if (write) latest.keep(write, text)
        await finish(services, unfinished, takeTurn)
        return send(reply, route, text)
      },
    })
  }
}

/** News reach people in the language in which their app has last asked for something. */
function findCaller({ database }: Services, { caller, headers }: FastifyRequest) {
  const account = findAccount(database, caller!.userId)
  const language = headers['accept-language']
  if (!account || language === account.language || !isWritten(language)) return account
  return database.transaction(() => saveAccount({ database }, { ...account, language }))
}

/** Names what is written: a new record, or what an edit changes. */
function keyOf({ method, subject }: Route, { body, params, query, headers }: FastifyRequest) {
  const key = headers[WRITE_KEY]?.toString()
  const values: Record<string, unknown> = {
    ...(params as object),
    ...(query as object),
    ...(body as object),
  }
  if (subject) return key && [key, ...subject.map((name) => values[name])].join(' ')
  // Whatever the device has given an id is known by that, and answered with its present state.
  return method === 'POST' && !values.id ? key : undefined
}

async function readArguments({ params, query, body }: Route, request: FastifyRequest) {
  const args: Record<string, unknown> = {
    ...pick(params, request.params),
    ...pick(query, request.query),
  }
  if (body) args[body.argument] = body.part ? await readFile(request, body.part) : request.body
  return args
}

function pick(names: Record<string, string> = {}, values: unknown) {
  const given = values as Record<string, unknown>
  return Object.fromEntries(
    Object.entries(names).map(([name, wireName]) => [name, given[wireName]]),
  )
}

async function readFile(request: FastifyRequest, part: string): Promise<Uint8Array | undefined> {
  try {
    let wanted: Uint8Array | undefined
    // To the end: the limits also hold for what follows the file.
    for await (const found of request.parts()) {
      if (found.type === 'field' && found.valueTruncated) throw new Refusal('too_large')
      const content = found.type === 'file' ? await found.toBuffer() : undefined
      if (found.fieldname === part) wanted = content
    }
    return wanted
  } catch (failure) {
    // Without a status: a form that ends too early or has no sense (@fastify/multipart 10.1).
    const hasStatus = failure instanceof Refusal || (failure as FastifyError).statusCode
    throw hasStatus ? failure : new Refusal('invalid_request')
  }
}

function print({ result }: Route, answer: unknown): string {
  if (result === 'nothing') return ''
  if (result === 'text') return String(answer)
  return JSON.stringify(answer)
}

const contentTypes = {
  json: 'application/json; charset=utf-8',
  text: 'text/plain; charset=utf-8',
}

function send(reply: FastifyReply, { result }: Route, text: string) {
  if (result === 'nothing') return reply.code(204).send()
  return reply.type(contentTypes[result]).send(text)
}
