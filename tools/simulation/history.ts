/*
 * Plays random events on two devices that share a network and a backend, and compares what the
 * apps show with what a ledger allows. Each write goes to the app and to the ledger. Requests wait
 * in `network.underWay` until an event carries them on, so the order of answers is part of the
 * play. `settle` follows each step, restarts killed devices and checks them all. At the end both
 * devices have to agree with the backend, first as they are and then after a new sign-in.
 */
import assert from 'node:assert/strict'
import { setImmediate } from 'node:timers/promises'
import { entities } from '#/workout/queue/recordShapes'
import type { Entity, OperationType, QueuedRecord } from '#/workout/queue/types'
import type { Person } from '../../server/testing/backend'
import type { Launch } from './bundle'
import { Device } from './device'
import { Ledger } from './ledger'
import { type Exchange, Network } from './network'
import { seededRandom } from './random'
import { isSession, labelled, labelsOf, newRecord } from './records'

export interface Stage {
  launch: Launch
  backendUrl: string
  now: number
  users: Person[]
  /** The backend has lost this account. Gives the one that the same person has then. */
  registerAnew(user: Person): Promise<Person>
}

/** Somebody else has records of every kind under the ids "taken-0", "taken-1" and so on. */
export const TAKEN_IDS = 3
/**
 * As many events are drawn, one for each step.
 */
const STEPS = 90
const YEAR = 365 * 86_400_000

const ignore = () => {}

/** Plays one random history of two devices and two users. Rejects with its story when a promise is broken. */
export async function playHistory(seed: number, stage: Stage) {
  const { launch, backendUrl, now, users } = stage
  // All draws come from this one generator, so a seed repeats its history only while the order of
  // the draws stays the same. An added draw changes every history after it.
  const random = seededRandom(seed)
  const network = new Network(backendUrl)
  const ledger = new Ledger()
  const story: string[] = []
  // Also the clock: each step moves the time on by a millisecond. It has to be declared before the
  // devices, whose apps start in the constructor and may ask for the time.
  let step = 0
  const devices = ['A', 'B'].map(
    (name) => new Device(name, { launch, network, now: () => now + step }),
  )
  // For each device, when the records were created that it has written for its present user. A
  // write that killed the app is left out.
  const written = new Map(devices.map((device) => [device, new Set<number>()]))
  // Who signed in last on each device, remembered beyond a sign-out.
  const writers = new Map<Device, string>()
  let taken = 0
  // Most histories lose no account. The undefined value then equals no step.
  const lossAt = random.chance(0.3) ? random.below(STEPS) : undefined

  function write(device: Device, type: OperationType, entity: Entity, shown: QueuedRecord) {
    // "A12" is the write of device A in step 12. A step makes one write at most, so the label is
    // unique.
    const label = `${device.name}${step}`
    story.push(`${label}: ${type} ${entity} ${shown.id} (${shown.createdAt}) on ${labelsOf(shown)}`)
    // Only an update may go to the notes; creating and deleting count for the name.
    const part = type === 'update' && random.chance(0.5) ? 'notes' : 'name'
    device.app.write(type, entity, type === 'delete' ? shown : labelled(shown, label, part))
    // Comes after the write, because that may have killed the app. Then nobody can tell whether it
    // was stored, and the ledger takes it as uncertain.
    ledger.note(shown, { label, type, part, device: device.name, isCertain: !device.isDead })
    if (!device.isDead) written.get(device)?.add(shown.createdAt)
  }

  function create(device: Device) {
    const entity = random.pick(entities)
    // These ids belong to somebody else already, and each is used once at most. Histories that
    // lose an account do without them.
    const isRenamed = lossAt === undefined && taken < TAKEN_IDS && random.chance(0.2)
    const id = isRenamed ? `taken-${taken++}` : `record-${step}`
    const record = newRecord(entity, id, step, random.pick(['plan-1', 'plan-2']))
    // The ledger has to know the record before `write` notes a change to it.
    ledger.open(record, { owner: device.app.user() ?? '', isRenamed })
    write(device, 'create', entity, record)
  }

  function change(device: Device, type: OperationType) {
    const shown = device.app.shown()
    const all = entities.flatMap((entity) => shown[entity].map((record) => ({ entity, record })))
    // With nothing to change, the event becomes a creation.
    if (all.length === 0) return create(device)
    // Often the oldest, so that the devices get in each other's way.
    const oldestFirst = all.sort((a, b) => a.record.createdAt - b.record.createdAt)
    const { entity, record } = random.pick(random.chance(0.5) ? oldestFirst.slice(0, 1) : all)
    write(device, type, entity, record)
  }

  function fetch(device: Device) {
    const { workout } = device.app.shown()
    if (workout.length > 0 && random.chance(0.2)) {
      // Requests are broken off on purpose here, so a rejected fetch is no fault.
      device.app.fetchWorkout(random.pick(workout).id).catch(ignore)
    } else fetchAll(device)
  }

  async function signIn(device: Device) {
    // Mostly the same user, or the two devices would seldom meet.
    const { id, auth } = users[random.chance(0.85) ? 0 : 1]!
    // The same user coming back keeps the device's list of writes; another one starts with an
    // empty list.
    const isNext = writers.get(device) !== id
    if (isNext) written.get(device)?.clear()
    writers.set(device, id)
    device.app.signIn(auth)
  }

  /** Whatever a device still holds comes back. */
  async function loseAccount() {
    const [lost] = users
    const holders = devices.filter(({ app }) => app.user() === lost!.id)
    // Read before the new account exists, and handed to the ledger together with the old and the
    // new id.
    const held = holders.flatMap(({ app }) => Object.values(app.shown()).flat())
    users[0] = await stage.registerAnew(lost!)
    ledger.loseAccount(lost!.id, users[0].id, held)
    // The same person goes on under a new id. Without this the next sign-in would look like
    // another user and clear the device's list of writes.
    for (const [device, id] of writers) if (id === lost!.id) writers.set(device, users[0].id)
  }

  /** Over a line that may be too slow: then everything waits on the device. */
  async function signOut(device: Device) {
    written.get(device)?.clear()
    const { app } = device
    // Awaiting it here would never end, since its requests move only when `carry` advances them.
    const leaving = app.signOut()
    await settle()
    // None, a few or all of the steps. After that the timers run out, so the app has to cope with
    // whatever was not answered.
    const steps = random.pick([0, 9, Number.POSITIVE_INFINITY])
    await carry(steps, ({ waiter }) => waiter === device.name)
    device.endPauses()
    // An app that was killed on the way will never have left.
    if (app === device.app) await leaving
  }

  async function advance(exchange: Exchange) {
    const { init, url, answer } = exchange
    story.push(
      `  ${exchange.waiter ?? 'late'}: ${init.method} ${url.pathname} ${answer?.status ?? ''}`,
    )
    await network.advance(exchange)
    await settle()
  }

  // The list is filtered anew each time, because an exchange may end or bring others. An infinite
  // count stays infinite when lowered, so it runs until no wanted exchange is left.
  async function carry(count: number, isWanted = (_: Exchange) => true) {
    for (let left = count; left > 0 && network.underWay.some(isWanted); left--) {
      await advance(random.pick(network.underWay.filter(isWanted)))
    }
  }

  /** A moment of good connection. */
  async function sync(device: Device) {
    // Sending comes first, so that the lists fetched afterwards contain what was sent.
    for (const start of [sendQueue, fetchAll]) {
      start(device)
      await settle()
      await carry(Number.POSITIVE_INFINITY, ({ waiter }) => waiter === device.name)
    }
  }

  /** The backend stores the next write, and the device does not hear of it. */
  async function loseAnswer(device: Device) {
    sendQueue(device)
    await settle()
    const exchange = network.underWay.find(
      ({ waiter, init }) => waiter === device.name && init.method !== 'GET',
    )
    if (!exchange) return
    // The backend has to have answered before the line breaks, or the write might never have
    // reached it.
    if (!exchange.answer) await advance(exchange)
    network.breakOff(exchange, true)
  }

  function breakOff() {
    if (network.underWay.length > 0)
      network.breakOff(random.pick(network.underWay), random.chance(0.5))
  }

  /** Each with its weight. */
  const events: Record<string, [number, (device: Device) => unknown]> = {
    create: [1, create],
    edit: [9, (device) => change(device, 'update')],
    delete: [2, (device) => change(device, 'delete')],
    fetch: [2, fetch],
    send: [3, sendQueue],
    sync: [5, sync],
    loseAnswer: [6, loseAnswer],
    carry: [4, () => carry(random.pick([1, 2, 4]))],
    breakOff: [3, breakOff],
    setClock: [1, (device) => (device.skew = random.pick([-YEAR, -50, 0, 50, YEAR]))],
    restart: [1, (device) => device.start()],
    signOut: [1, signOut],
  }
  // Each name appears as often as its weight says. The weights add up to 38, so an edit comes up
  // in 9 of 38 draws and a restart in 1.
  const lots = Object.entries(events).flatMap(([name, [weight]]) =>
    Array<string>(weight).fill(name),
  )

  /** Lets the apps do all they can without the network, and looks at what they show. */
  async function settle() {
    // Gives the promises that are ready a chance to run before anything is checked.
    await setImmediate()
    for (const device of devices) {
      while (device.isDead) {
        story.push(`${device.name} was killed`)
        // Set before the start, whose own writes count already. So an app may die again while it
        // starts, and the loop goes on until one survives.
        device.writesLeft = random.chance(0.2) ? random.below(3) : Number.POSITIVE_INFINITY
        device.start()
        await setImmediate()
      }
      // Throws for anything but null or undefined, so the first reported fault ends the history.
      assert.ifError(device.faults[0])
      const user = device.app.user()
      const shown = Object.values(device.app.shown()).flat()
      if (user) ledger.checkDevice(device.name, user, shown, written.get(device)!)
    }
  }

  /** Everything is sent and fetched, with nothing in the way any more. */
  async function comeToRest() {
    // The first round always runs, because lists may be out of date even with empty queues.
    // Further rounds follow while a signed-in device has something unsent, and after ten the queue
    // counts as stuck.
    for (
      let round = 0;
      round === 0 || devices.some(({ app }) => app.user() && app.unsent());
      round++
    ) {
      assert(round < 10, 'A queue is stuck')
      for (const start of [sendQueue, fetchAll]) {
        devices.forEach(start)
        await settle()
        await carry(Number.POSITIVE_INFINITY)
      }
    }
  }

  // Looks only at devices where this user is signed in. Returns the backend's records, so that the
  // ledger can check the same ones.
  async function checkAgreement(user: Person) {
    const stored = await recordsOf(user)
    for (const { name, app } of devices.filter(({ app }) => app.user() === user.id)) {
      const shown = Object.values(app.shown()).flat()
      assert.deepEqual(summary(shown), summary(stored), `${name} differs from the backend`)
    }
    return stored
  }

  try {
    for (step = 1; step <= STEPS; step++) {
      const device = random.pick(devices)
      // The app may die in the middle of a later step, wherever its writes run out.
      if (random.chance(0.06)) device.writesLeft = random.below(6)
      if (step === lossAt) await loseAccount()
      // A device without a user can do nothing but sign in, so the other events can rely on one.
      const name = device.app.user() ? random.pick(lots) : 'signIn'
      story.push(`${device.name}${step} ${name}`)
      if (name === 'signIn') await signIn(device)
      else await events[name]![1](device)
      await settle()
    }

    // From here on no app is killed, or the queues might not empty.
    for (const device of devices) device.writesLeft = Number.POSITIVE_INFINITY
    // First as they are: a sign-in would wipe out what they have got wrong.
    await comeToRest()
    for (const user of users) await checkAgreement(user)
    // Now both devices leave and sign in as the same user, so that what they show next has to come
    // from the backend.
    for (const user of users) {
      for (const device of devices) {
        await signOut(device)
        device.app.signIn(user.auth)
      }
      await comeToRest()
      ledger.checkBackend(user.id, await checkAgreement(user))
    }
  } catch (cause) {
    // The seed and the story make the failure repeatable and readable, and the cause keeps the
    // original error.
    throw new Error(`History ${seed}:\n${story.join('\n')}\n${cause}`, { cause })
  }
}

/**
 * Starts the requests without waiting for them; they stay in the network until they are carried. A
 * device without a user fetches nothing.
 */
function fetchAll({ app }: Device) {
  if (app.user()) for (const entity of entities) app.fetch[entity]().catch(ignore)
}

/**
 * Timers that still wait run first, so no pause holds up the sending.
 */
function sendQueue(device: Device) {
  device.endPauses()
  void device.app.send()
}

/**
 * Asks the backend directly with the user's own clients, past the devices and the simulated
 * network.
 */
const recordsOf = async ({ workouts, routines, planSessions }: Person): Promise<QueuedRecord[]> => [
  ...(await workouts.workoutGet()),
  ...(await routines.routineGet()),
  ...(await planSessions.v2WorkoutProgramSessionGet()),
]

/**
 * Compares ids, labels and the status of sessions, and nothing else. Sorting makes the order of
 * the lists irrelevant.
 */
const summary = (records: QueuedRecord[]) =>
  records
    .map((record) =>
      [record.id, labelsOf(record), isSession(record) && record.planStatus].join(' '),
    )
    .sort()
