import type { App } from './app'
import type { Launch } from './bundle'
import { type Network, NetworkFailure } from './network'

interface Surroundings {
  launch: Launch
  network: Network
  now(): number
}

/** A phone: its disk and its clock outlast the app, which may be killed between any two writes. */
export class Device {
  readonly name: string
  app!: App
  /** What the app has reported, other than failures of the network and refusals. */
  readonly faults: unknown[] = []
  /** How far its clock is off. */
  skew = 0
  /** After so many writes, the app dies in place of the next. */
  writesLeft = Number.POSITIVE_INFINITY
  private readonly surroundings: Surroundings
  private readonly disk = new Map<string, string>()
  private timers: (() => void)[] = []
  private process = { isAlive: true }

  constructor(name: string, surroundings: Surroundings) {
    this.name = name
    this.surroundings = surroundings
    this.start()
  }

  get isDead() {
    return !this.process.isAlive
  }

  start() {
    const { launch, network, now } = this.surroundings
    this.process.isAlive = false
    // What a dead app goes on doing in memory reaches neither the disk nor the network.
    const process = { isAlive: true }
    const timers: (() => void)[] = []
    const survives = () => {
      if (process.isAlive && this.writesLeft-- <= 0) {
        process.isAlive = false
        this.writesLeft = Number.POSITIVE_INFINITY
      }
      return process.isAlive
    }
    this.process = process
    this.timers = timers
    this.app = launch({
      disk: {
        names: () => [...this.disk.keys()],
        getItem: (name) => this.disk.get(name) ?? null,
        setItem: (name, text) => void (survives() && this.disk.set(name, text)),
        removeItem: (name) => void (survives() && this.disk.delete(name)),
      },
      now: () => now() + this.skew,
      fetch: (url, init) =>
        process.isAlive
          ? network.fetch(this.name, url, init)
          : Promise.reject(new NetworkFailure()),
      report: (failure) => {
        const isCutOff = failure instanceof Error && failure.cause instanceof NetworkFailure
        if (!isCutOff && !(failure instanceof Response)) this.faults.push(failure)
      },
      setTimeout: (run) => timers.push(run),
    })
  }

  endPauses() {
    for (const run of this.timers.splice(0)) run()
  }
}
